import type { AssetTab } from '@frontend/explore-content';
import type { AssetReference } from '@frontend/trading-utils';
import type { CallbackParam } from '../../base/navigation';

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
  variant:
    | 'explore'
    | 'deposit'
    | 'withdraw'
    | 'transfer'
    | 'watchlist'
    | 'bundleAssetsBlacklist'
    | 'priceAlerts';
  /** Of "explore": the tab that it opens at. */
  tab?: AssetTab;
  /** Where the making of a price alert ends. */
  navigateOnClose?: string;
  /** The account that a transfer leaves, and who takes the picked asset. */
  transfer?: { accountId: string; onPick: CallbackParam<[asset: string]> };
}

export interface SimpleExternalAssetListParams {
  assetNames: readonly AssetReference[];
  title: string;
  description?: string;
  assetTab: AssetTab;
}
