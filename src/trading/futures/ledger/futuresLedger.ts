/*
 * Reads the futures ledger through the shared query client and marks cached futures data as
 * outdated. Reads go to the API service only when the cache has no fresh answer for the same
 * arguments. The three invalidators work on that same client, by cache keys from the handlers
 * package.
 */
import { queryClient } from '@frontend/app-core';
import {
  type FuturesLogEntry,
  getFuturesAccountLogCacheKeys,
  getFuturesOpenOrdersCacheKeys,
  getFuturesOpenPositionsCacheKeys,
} from '@frontend/futures-handlers';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import type { FetchQueryOptions } from '@tanstack/react-query';
import { minutes } from '../../../markets/futures';
import { futuresApiService } from '../auth/futuresApiService';
import { linearRetry } from './linearRetry';

type LedgerArguments = Parameters<typeof futuresApiService.getLedger>;

/** The same question is asked once in five minutes, unless the options say otherwise. */
export function fetchFuturesLedger(
  contract?: LedgerArguments[0],
  since?: LedgerArguments[1],
  before?: LedgerArguments[2],
  count?: LedgerArguments[3],
  info?: LedgerArguments[4],
  options?: Partial<FetchQueryOptions<FuturesLogEntry[]>>,
): Promise<FuturesLogEntry[]> {
  // The order of the spreads matters: `options` may replace the times and the retries, but never
  // the key or the function that follow it.
  return queryClient.fetchQuery({
    staleTime: minutes(5),
    gcTime: minutes(5),
    ...linearRetry,
    ...options,
    queryKey: ['futures', 'ledger', contract, since, before, count, ...(info ?? [])],
    queryFn: () => futuresApiService.getLedger(contract, since, before, count, info),
  });
}

/**
 * With 'all', queries that no component is watching are asked for again too.
 */
export const invalidateOpenPositionsQueries = (): Promise<void> =>
  invalidateOperations(queryClient, [getFuturesOpenPositionsCacheKeys()], { refetchType: 'all' });

export const invalidateOpenOrdersQueries = (): Promise<void> =>
  invalidateOperations(queryClient, [getFuturesOpenOrdersCacheKeys()], { refetchType: 'all' });

export const invalidateFuturesLedger = (): Promise<void> =>
  invalidateOperations(queryClient, [getFuturesAccountLogCacheKeys()]);
