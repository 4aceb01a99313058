import type { FundingMode } from '../../core/constants';

export interface AssetSelection {
  mode?: FundingMode;
  /** Without one, a list is of all assets. */
  asset?: string;
  assetClass?: string;
}

export interface MethodSelection extends AssetSelection {
  method?: string;
}
