import type { AssetTab } from '@frontend/explore-content';
import type { AssetReference } from '@frontend/trading-utils';

export const SearchViewVariant = {
  Buy: 'buy',
  Sell: 'sell',
  ConvertFromExtended: 'convertFromExtended',
  ConvertToExtended: 'convertToExtended',
  Explore: 'explore',
  Deposit: 'deposit',
  Withdraw: 'withdraw',
  Transfer: 'transfer',
  Watchlist: 'watchlist',
  BundleAssetsBlacklist: 'bundleAssetsBlacklist',
  PriceAlerts: 'priceAlerts',
} as const;
export type SearchViewVariant = (typeof SearchViewVariant)[keyof typeof SearchViewVariant];

export interface AppSearchParams {
  /** The picker for "transfer" comes with transfers between wallets. */
  variant:
    | 'explore'
    | 'deposit'
    | 'withdraw'
    | 'watchlist'
    | 'bundleAssetsBlacklist'
    | 'priceAlerts';
  /** Where the making of a price alert ends. */
  navigateOnClose?: string;
}

export interface SimpleExternalAssetListParams {
  assetNames: readonly AssetReference[];
  title: string;
  description?: string;
  assetTab: AssetTab;
}
