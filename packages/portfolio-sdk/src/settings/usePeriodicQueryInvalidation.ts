/*
 * Marks a list of react-query queries stale at a fixed interval, for as long as the calling
 * component is mounted and the option is enabled.
 */
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

const DEFAULT_INTERVAL_MS = 10_000;

export interface QueryFilter {
  queryKey: QueryKey;
}

interface PeriodicInvalidationOptions {
  enabled: boolean;
  /** In milliseconds. */
  invalidationInterval?: number;
}

/**
 * One shared array, because a fresh [] as the default would differ on each render and restart the
 * timer.
 */
const NO_FILTERS: readonly QueryFilter[] = [];

/** A new list of filters starts the interval anew, so callers pass a constant one. */
export function usePeriodicQueryInvalidation(
  filters: readonly QueryFilter[] = NO_FILTERS,
  { enabled, invalidationInterval = DEFAULT_INTERVAL_MS }: PeriodicInvalidationOptions,
): void {
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!enabled || filters.length === 0) return;
    // The first invalidation comes one full interval after the start, not at once.
    const timer = setInterval(() => {
      for (const filter of filters) void queryClient.invalidateQueries(filter);
    }, invalidationInterval);
    return () => clearInterval(timer);
  }, [enabled, invalidationInterval, filters, queryClient]);
}
