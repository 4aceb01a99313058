/*
 * Shows the kind of search that the route's `variant` asks for. SearchViewFrame calls its child
 * function with the loaded data, which is passed on to the chosen component along with the route
 * params.
 */
import type { ComponentType } from 'react';
import { useRouteParams } from '../../base/navigation';
import { type AppSearchParams, type AppVariantProps, SearchViewFrame } from '../../markets/search';
import { DepositPicker, TransferPicker, WithdrawPicker } from '../../money/funding';

import { Explore } from './explore/Explore';
import { BundleAssetsBlacklist } from './pickers/BundleAssetsBlacklist';
import { PriceAlerts } from './pickers/PriceAlerts';
import { WatchlistVariant } from './watchlist/WatchlistComponent';

/**
 * The Record type demands an entry for each variant, so a new one doesn't compile until it has a
 * component here.
 */
const VARIANTS: Record<AppSearchParams['variant'], ComponentType<AppVariantProps>> = {
  explore: Explore,
  deposit: DepositPicker,
  withdraw: WithdrawPicker,
  transfer: TransferPicker,
  watchlist: WatchlistVariant,
  bundleAssetsBlacklist: BundleAssetsBlacklist,
  priceAlerts: PriceAlerts,
};

/** Finds an asset outside a trade. */
export function SearchView() {
  const params = useRouteParams<'Search', 'root'>();
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Variant = VARIANTS[params.variant];
  return (
    <SearchViewFrame variant={params.variant}>
      {(data) => <Variant {...data} params={params} />}
    </SearchViewFrame>
  );
}
