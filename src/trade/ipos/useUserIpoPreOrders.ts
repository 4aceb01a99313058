/*
 * Queries the customer's IPO pre-orders through the service of the enabled asset class and keeps
 * those still in progress. Filtering happens on reading, so the cache keeps the finished ones too.
 */
import { useQuery } from '@tanstack/react-query';
import { type IpoPreOrder, ipoKeys, useIposService } from './iposService';

const FRESH_FOR_MS = 10_000;
/**
 * A requested cancellation still counts as live. A status not listed here is dropped, including
 * one that the backend adds later.
 */
const LIVE_STATUSES = ['pending', 'accepted', 'cancel_requested_with_vendor'];

export const filterActiveIpoPreOrders = (orders: readonly IpoPreOrder[]) =>
  orders.filter(({ status }) => LIVE_STATUSES.includes(status));

/** The customer's live pre-orders. */
export function useUserIpoPreOrders(enabled = true) {
  const { service, isIposEnabled } = useIposService();
  const { queryFn, select } = service.getUserIpoPreOrdersQueryOptions();
  return useQuery({
    queryKey: ipoKeys.preOrders(service.assetClass),
    queryFn,
    // The order matters: the cache holds raw records, and the filter expects converted ones.
    select: (orders) => filterActiveIpoPreOrders(select(orders)),
    staleTime: FRESH_FOR_MS,
    enabled: isIposEnabled && enabled,
  });
}
