import { droplet$ } from '@frontend/app-core';
import type { AssetTab } from '@frontend/explore-content';
import { useEffect } from 'react';

export const SHORT_REFRESH_INTERVAL = 30_000;
export const LONG_REFRESH_INTERVAL = 150_000;

/** The data of one or more sections, which is not refetched sooner than its interval allows. */
export interface ExploreRefetchEntry {
  refetch: () => unknown;
  isFetching: boolean;
  interval: number;
  /** When it was last registered, began to fetch, or was triggered. */
  lastRefetchTime: number;
  dedupeKey: string;
  exploreTab: AssetTab;
}

interface ExploreState {
  refetchFunctions: Readonly<Record<string, ExploreRefetchEntry>>;
}

/** It outlives the sections, and so the screen. */
export const exploreState = droplet$<ExploreState>({ refetchFunctions: {} });

const writeEntry = (key: string, entry: ExploreRefetchEntry) =>
  exploreState.set(({ refetchFunctions }) => ({
    refetchFunctions: { ...refetchFunctions, [key]: entry },
  }));

/** Of several tabs with one key, the last decides whose the entry is. */
export function registerRefetchFunction(
  exploreTab: AssetTab,
  refetch: () => unknown,
  isFetching: boolean,
  interval: number,
  dedupeKey?: string,
): string {
  const key = dedupeKey || `${exploreTab}-${interval}`;
  const lastRefetchTime = Date.now();
  writeEntry(key, { refetch, isFetching, interval, lastRefetchTime, dedupeKey: key, exploreTab });
  return key;
}

export function updateRefetchStatus(key: string, isFetching: boolean): void {
  const entry = exploreState.peek().refetchFunctions[key];
  if (!entry) return;
  const lastRefetchTime = isFetching ? Date.now() : entry.lastRefetchTime;
  writeEntry(key, { ...entry, isFetching, lastRefetchTime });
}

/** Refetches what of a tab is due. */
export function triggerRefetchForTab(exploreTab: AssetTab): void {
  const now = Date.now();
  for (const [key, entry] of Object.entries(exploreState.peek().refetchFunctions)) {
    const isDue = !entry.isFetching && now - entry.lastRefetchTime >= entry.interval;
    if (entry.exploreTab !== exploreTab || !isDue) continue;
    writeEntry(key, { ...entry, lastRefetchTime: now });
    entry.refetch();
  }
}

/** Keeps the entry up to date while its section is shown. */
export function useRefetchExploreTabData(
  exploreTab: AssetTab,
  refetch: () => unknown,
  isFetching: boolean,
  interval: number,
  dedupeKey?: string,
): void {
  useEffect(() => {
    registerRefetchFunction(exploreTab, refetch, isFetching, interval, dedupeKey);
  }, [exploreTab, refetch, isFetching, interval, dedupeKey]);
}
