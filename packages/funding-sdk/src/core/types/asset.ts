import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FundingMode } from '../constants/fundingMode';
import type { FundingSDKStatePatch } from './publicState';

export interface FundingAssetInfo extends AssetInfo {
  isFiat: boolean;
  fundingDecimals: number;
}

/** By the backend's asset name. */
export type FundingAssetInfoMap = ReadonlyMap<string, FundingAssetInfo>;

export interface FundingSDKAssetInfo {
  isFiat: boolean;
  models: { assetInfo: FundingAssetInfo };
}

/** One asset in one mode. It may have no method at all. */
export interface FundingSDKAsset {
  asset: string;
  mode: FundingMode;
  assetInfo: FundingSDKAssetInfo;
  isFiat: boolean;
  assetClass: string;
  isFxAsset?: boolean;
  /** Absent while it is not known. */
  isAutoEarn?: boolean;
  /** Decimal text; absent while it is not known. */
  totalBalance?: string;
  marketCapRank?: number;
  noOfMethods: number;
  noOfNetworks: number;
  methodNames: ReadonlySet<string>;
  flowKeys: ReadonlySet<FundingFlowKey>;
  perNetwork: Partial<Record<string, { methodNames: string[] }>>;
  perFlowKey: Partial<Record<FundingFlowKey, { methodNames: string[] }>>;
  /** Applied when the asset is chosen. */
  defaultSelections?: FundingSDKStatePatch;
}

export type FundingSDKAssetsMap = ReadonlyMap<string, FundingSDKAsset>;
