/*
 * Reads one order by its id, or a filtered page of a token's orders, through the shared cache. An
 * empty order or token id keeps the query from running.
 */
import { useQuery } from '@tanstack/react-query';
import { DEFAULT_STALE_TIME_MS, type DexOrdersQuery, shouldEnable } from '../contract';
import { dexTradingQueryKeys } from '../queryKeys';
import { fetchDexOrder, fetchDexOrders } from '../sampleProvider';

interface Options {
  enabled?: boolean;
}

export const useDexOrder = (orderId: string, { enabled }: Options = {}) =>
  useQuery({
    queryKey: dexTradingQueryKeys.order(orderId),
    // An order that isn't found comes back as null data, not as an error.
    queryFn: () => fetchDexOrder(orderId),
    staleTime: DEFAULT_STALE_TIME_MS,
    enabled: orderId !== '' && shouldEnable(enabled),
  });

export const useDexOrders = (query: DexOrdersQuery, { enabled }: Options = {}) =>
  useQuery({
    queryKey: dexTradingQueryKeys.orders(query),
    queryFn: () => fetchDexOrders(query),
    staleTime: DEFAULT_STALE_TIME_MS,
    enabled: query.tokenId !== '' && shouldEnable(enabled),
  });
