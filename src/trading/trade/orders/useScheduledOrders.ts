import {
  type ScheduledOrderFilter,
  useQueuedEquityOrders,
  useScheduledActions,
} from '@frontend/cts-core';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../../../markets/markets';
import { useIposService } from '../ipos/iposService';
import { useUserIpoPreOrders } from '../ipos/useUserIpoPreOrders';
import type { OrderItem } from './orderItems';

const WITH_WAITING_STOCKS: readonly ScheduledOrderFilter[] = [
  'all',
  'market_open',
  'price_and_market',
];

/** The customer's open orders of every source, as one query. It has data once all sources have. */
export function useScheduledOrders(orderType: ScheduledOrderFilter = 'all') {
  const hasStocks = WITH_WAITING_STOCKS.includes(orderType);
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  // A source that joins late would take away a list that is already being pressed.
  const areSourcesKnown = !hasStocks || !(equities.isLoading || tokenizedAssets.isLoading);
  const hasQueue = equities.canTrade && hasStocks;
  const hasIpos = useIposService().isIposEnabled && hasStocks;
  const scheduled = useScheduledActions({ orderType });
  const queued = useQueuedEquityOrders({ enabled: hasQueue });
  const preOrders = useUserIpoPreOrders(hasIpos);
  const sources = [scheduled, ...(hasQueue ? [queued] : []), ...(hasIpos ? [preOrders] : [])];

  const orders: OrderItem[] = [
    ...scheduled.scheduledSanitizedActions,
    ...((hasQueue && queued.data) || []),
    ...((hasIpos && preOrders.data) || []).map(
      (preOrder) => ({ ...preOrder, kind: 'ipo_preorder', type: 'buy' }) as const,
    ),
  ];
  return {
    data: areSourcesKnown && sources.every(({ data }) => data) ? orders : undefined,
    // Reading again clears the error of a query without data: the failure would give way to a wait.
    isError: sources.some(({ isError, data, isFetched }) => isError || (!data && isFetched)),
    isPaused: sources.some(({ isPaused }) => isPaused),
    refetch: () => Promise.all(sources.map(({ refetch }) => refetch({ cancelRefetch: false }))),
  };
}
