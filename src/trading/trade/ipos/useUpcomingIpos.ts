/*
 * Loads the companies that are about to be listed and answers questions about them from that one
 * list. The other hooks here go through useUpcomingIpos and so share a single cache entry per
 * asset class: looking up a symbol or an id costs no request of its own while the list is fresh. A
 * refresh of that entry, such as the one after a failed pre-order, reaches them together. Nothing
 * is fetched while the feature is switched off.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { ipoKeys, useIposService } from './iposService';

/**
 * Half a minute. Components that mount within this time reuse the list instead of fetching it
 * again.
 */
const FRESH_FOR_MS = 30_000;

/** The companies that are about to be listed, of the class that the customer is offered. */
export function useUpcomingIpos({ enabled = true }: { enabled?: boolean } = {}) {
  // The query key below is set after the service's options are spread, so it replaces a key that
  // came with them. usePreOrderIpo refreshes the list under this same key.
  const { service, isIposEnabled } = useIposService();
  return useQuery({
    ...service.listUpcomingIposQueryOptions(),
    queryKey: ipoKeys.list(service.assetClass),
    staleTime: FRESH_FOR_MS,
    enabled: isIposEnabled && enabled,
  });
}

/**
 * The set is empty while the list is loading or not enabled, so a missing symbol doesn't prove
 * that no listing is coming.
 */
export function useUpcomingIposSymbols(options?: { enabled?: boolean }): ReadonlySet<string> {
  const { data } = useUpcomingIpos(options);
  // Building a Set from undefined gives an empty one. The memo keeps the same Set until the data
  // changes, so it can serve as a dependency elsewhere.
  return useMemo(() => new Set(data?.map(({ symbol }) => symbol)), [data]);
}

/**
 * Symbol and asset class must both match, because the symbol alone may not tell two classes apart.
 * Null can mean that there is no symbol, that the list hasn't loaded, or that nothing matches.
 */
export function useResolveIpoIdBySymbol(
  symbol: string | undefined,
  assetClass: string | undefined,
): string | null {
  const { data } = useUpcomingIpos({ enabled: Boolean(symbol) });
  // Takes the first match if the list holds several.
  const ipo = data?.find((one) => one.symbol === symbol && one.assetClass === assetClass);
  return ipo?.id || null;
}

/**
 * Returns the state of the whole list query with its data narrowed to one company. Data is null
 * both while loading and when the id isn't in the list, so a caller has to look at the query's
 * status to tell these apart.
 */
export function useUpcomingIpoDetails(ipoId: string | null | undefined, enabled = true) {
  // Without an id nothing is fetched. A list that is already cached is still searched, but finds
  // no company and gives null.
  const query = useUpcomingIpos({ enabled: enabled && Boolean(ipoId) });
  return { ...query, data: query.data?.find(({ id }) => id === ipoId) ?? null };
}
