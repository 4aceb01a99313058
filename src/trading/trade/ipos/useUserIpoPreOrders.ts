/*
 * Reads the customer's pre-orders, either the live ones as a list or the latest one of a single
 * company. The two are separate queries with separate keys under the service's asset class, so a
 * change to a pre-order has to refresh both, as usePreOrderIpo does after a success. Neither
 * fetches while the feature is switched off or the caller passes enabled as false.
 */
import { useQuery } from '@tanstack/react-query';
import { ipoKeys, useIposService } from './iposService';
import { filterActiveIpoPreOrders } from './rules';

/**
 * Shorter than the 30 seconds for the list of companies, so a changed status shows up sooner when
 * a component mounts.
 */
const FRESH_FOR_MS = 10_000;

/** The customer's live pre-orders. */
export function useUserIpoPreOrders(enabled = true) {
  // The service's queryFn and select are taken apart here, so that its select can be wrapped
  // instead of replaced.
  const { service, isIposEnabled } = useIposService();
  const { queryFn, select } = service.getUserIpoPreOrdersQueryOptions();
  return useQuery({
    queryKey: ipoKeys.preOrders(service.assetClass),
    queryFn,
    // The service's select has to run first, since it produces the pre-orders that the filter
    // reads. The cache keeps what queryFn returned; ended pre-orders are left out only on reading.
    select: (orders) => filterActiveIpoPreOrders(select(orders)),
    staleTime: FRESH_FOR_MS,
    enabled: isIposEnabled && enabled,
  });
}

/** The customer's latest pre-order of one company's shares, live or not. */
export function useUserIpoPreOrder(ipoId: string | null | undefined, enabled = true) {
  // The empty id only gives the key and the options a string to work with while no company is
  // known; enabled keeps that query from being fetched.
  const { service, isIposEnabled } = useIposService();
  return useQuery({
    ...service.getUserIpoPreOrderQueryOptions(ipoId ?? ''),
    queryKey: ipoKeys.preOrder(service.assetClass, ipoId ?? ''),
    staleTime: FRESH_FOR_MS,
    enabled: isIposEnabled && enabled && Boolean(ipoId),
  });
}
