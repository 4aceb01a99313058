import { queryRequestParam } from '@frontend/app-core';
import {
  type ScheduledOrderFilter,
  useQueuedEquityOrders,
  useScheduledActions,
} from '@frontend/cts-core';
import { combineQueries, type QueryLike } from '@frontend/design-system-ui-kit-mobile';
import { useGetEquityAccountInfo } from '@frontend/zweb-internal-handlers';
import { useAccountData } from '../../../base/appLoading';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../../../markets/markets';
import { useIposService } from '../ipos/iposService';
import { useUserIpoPreOrders } from '../ipos/useUserIpoPreOrders';
import type { OrderItem } from './orderItems';

const WITH_WAITING_STOCKS: readonly ScheduledOrderFilter[] = [
  'all',
  'market_open',
  'price_and_market',
];

/** What decides which stock orders there can be. A source that joins late would move the others. */
function useStockSources(): Record<string, QueryLike<unknown>> {
  const profile = useAccountData('profile');
  const areEquitiesPending = useIsEquitiesEnabled().isLoading;
  const areTokenizedPending = useTokenizedAssetsConfig().isLoading;
  // The configuration asks; this only watches how that goes.
  const account = useGetEquityAccountInfo({
    params: { query: queryRequestParam },
    options: { enabled: false },
  });
  if (!areEquitiesPending && !areTokenizedPending) return {};
  // The answer comes a moment before what it allows is known, and the list must not show in between.
  return { stocks: { ...(profile.data ? account : profile), data: undefined } };
}

/** The customer's open orders of every source, as one query. A source that fails takes only its own. */
export function useScheduledOrders(
  orderType: ScheduledOrderFilter = 'all',
): QueryLike<OrderItem[]> {
  const hasStocks = WITH_WAITING_STOCKS.includes(orderType);
  const hasQueue = useIsEquitiesEnabled().canTrade && hasStocks;
  const hasIpos = useIposService().isIposEnabled && hasStocks;
  const stockSources = useStockSources();
  const scheduled = useScheduledActions({ orderType });
  const queued = useQueuedEquityOrders({ enabled: hasQueue });
  const preOrders = useUserIpoPreOrders(hasIpos);
  const sources: Record<string, QueryLike<unknown>> = {
    scheduled,
    ...(hasStocks && stockSources),
    ...(hasQueue && { queued }),
    ...(hasIpos && { preOrders }),
  };

  const orders: OrderItem[] = [
    ...scheduled.scheduledSanitizedActions,
    ...((hasQueue && queued.data) || []),
    ...((hasIpos && preOrders.data) || []).map(
      (preOrder) => ({ ...preOrder, kind: 'ipo_preorder', type: 'buy' }) as const,
    ),
  ];
  const query = combineQueries({}, sources);
  return {
    ...query,
    data: query.data && orders,
    // Also what is there already: orders run, and nobody announces it.
    refetch: () => Promise.all(Object.values(sources).map(({ refetch }) => refetch())),
  };
}
