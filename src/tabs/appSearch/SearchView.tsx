import { deferComponent } from '@frontend/app-core';
import type { ComponentType } from 'react';
import { useRouteParams } from '../../base/navigation';
import type { AppSearchParams } from '../../markets/search/params';
import { Deposit } from '../../markets/search/pickers/Deposit';
import { PriceAlerts } from '../../markets/search/pickers/PriceAlerts';
import { type AppVariantProps, SearchViewFrame } from '../../markets/search/SearchViewFrame';
import { WatchlistVariant } from '../../markets/search/watchlist/WatchlistComponent';
import { BundleAssetsBlacklist } from './BundleAssetsBlacklist';
import { Explore } from './explore/Explore';

const VARIANTS: Record<AppSearchParams['variant'], ComponentType<AppVariantProps>> = {
  explore: Explore,
  deposit: Deposit,
  // It brings the funding SDK along.
  withdraw: deferComponent(
    () => import('../../money/funding/withdraw/Withdraw'),
    ({ Withdraw }) => Withdraw,
  ),
  transfer: deferComponent(
    () => import('../../money/funding/walletTransfer/Transfer'),
    ({ Transfer }) => Transfer,
  ),
  watchlist: WatchlistVariant,
  bundleAssetsBlacklist: BundleAssetsBlacklist,
  priceAlerts: PriceAlerts,
};

/** Finds an asset outside a trade. */
export function SearchView() {
  const params = useRouteParams<'Search', 'root'>();
  const Variant = VARIANTS[params.variant];
  return (
    <SearchViewFrame variant={params.variant}>
      {(data) => <Variant {...data} params={params} />}
    </SearchViewFrame>
  );
}
