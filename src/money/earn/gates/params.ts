import type { ConvertingAsset } from '@frontend/earn-sdk';

export interface VaultIntroParams {
  asset: string;
  /** The best rate of the vaults, in per cent. */
  apr?: number;
  /** What else the vault could be paid with. */
  convertAssets?: readonly ConvertingAsset[];
  showBuyAssetOption?: boolean;
  entryPoint?: 'Asset' | 'Deep Link';
  fromDeepLink?: boolean;
}
