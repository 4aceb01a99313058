/*
 * Turns an offering and the customer's own pre-order into what the pages show, and starts a new
 * pre-order. A route's params are first resolved to an id, which the display hook then uses for
 * both queries.
 */
import {
  DEFAULT_FALLBACK,
  useDateTimeFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import {
  isIpoPreOrderLive,
  useResolveIpoIdBySymbol,
  useTradeCallbacks,
  useUpcomingIpoDetails,
  useUserIpoPreOrder,
} from '../../trade';

import { calculateDaysLeft, hasDayPassed } from './calculateDaysLeft';
import type { IpoDetailsParams } from './feature';

export function useResolveIpoId(params: IpoDetailsParams): string | null {
  // The lookup is a hook, so it runs in either case; for params with an id it is given undefined
  // and its result is ignored.
  const bySymbol = 'id' in params ? undefined : params;
  const resolved = useResolveIpoIdBySymbol(bySymbol?.symbol, bySymbol?.asset_class);
  return 'id' in params ? params.id : resolved;
}

export function useIpoDisplayData(ipoId: string | null | undefined) {
  const { data: ipo } = useUpcomingIpoDetails(ipoId);
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { data: preOrder, isLoading: isLoadingPreOrder } = useUserIpoPreOrder(ipoId, isSignedIn);
  const format = usePriceFormatter('USD');
  const formatDate = useDateTimeFormatter('medium', 'date', { utc: true });
  const today = useNow('day');
  // Stays undefined until the offering has loaded. `daysLeft` is 0 on the anticipated day but null
  // from the day after: calculateDaysLeft alone would turn -1 into 0 and keep a late listing at
  // "today". The date is formatted in UTC because a bare date is parsed as midnight UTC, which is
  // still the day before in zones behind it.
  const displayedIpo = ipo && {
    id: ipo.id,
    assetClass: ipo.assetClass,
    name: ipo.name,
    symbol: ipo.symbol,
    status: ipo.status,
    prospectusUrl: ipo.prospectusUrl,
    aboutDescription: ipo.aboutDescription,
    priceRange: `${format(Number(ipo.priceRange.min))}–${format(Number(ipo.priceRange.max))}`,
    finalPrice: ipo.finalPrice ? String(format(ipo.finalPrice)) : null,
    daysLeft: hasDayPassed(ipo.anticipatedDate, today)
      ? null
      : calculateDaysLeft(ipo.anticipatedDate, today),
    anticipatedDate: formatDate(new Date(ipo.anticipatedDate)) || DEFAULT_FALLBACK,
  };
  // One that was cancelled must not keep the customer from placing another.
  const userPreOrder = preOrder && isIpoPreOrderLive(preOrder) ? preOrder : undefined;
  return { displayedIpo, userPreOrder, isLoadingPreOrder };
}

export type DisplayedIpo = NonNullable<ReturnType<typeof useIpoDisplayData>['displayedIpo']>;

export function usePreOrderIpo(asset: string | undefined, asset_class: string | undefined) {
  // Without both the asset and its class, the trade callbacks get undefined and not a half-filled
  // asset.
  const { buy } = useTradeCallbacks(asset && asset_class ? { asset, asset_class } : undefined);
  return { preorder: () => buy({ isIpo: true }) };
}
