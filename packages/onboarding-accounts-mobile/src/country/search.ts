/*
 * Fuzzy search with Fuse: one hook filters a list of labelled options by a debounced term, the
 * other builds an index over the provinces of a country and reports how their loading goes. Both
 * make a new index when their source changes identity, so a caller of `useSearch` should pass a
 * stable list and not build one in each render.
 */
import { useDebouncedValue } from '@frontend/hooks';
import { useLocaleInfo } from '@frontend/onboarding-mobile';
import Fuse from 'fuse.js';
import { useMemo, useState } from 'react';
import { FAILURES_UNTIL_STALLED } from './useBaselRisk';

const DEBOUNCE_MS = 100;

const SEARCH_OPTIONS = {
  keys: [{ name: 'label', weight: 1 }],
  findAllMatches: true,
  isCaseSensitive: false,
  threshold: 0.2,
};

/** `typedTerm` is for the field, which must not lag behind the keys. */
export function useSearch<Option extends { label: string }>(all: readonly Option[]) {
  // The setter itself acts at once; the delay lies in the trimmed value derived from it below.
  const [typedTerm, debouncedSetSearchTerm] = useState('');
  const searchTerm = useDebouncedValue(typedTerm.trim(), DEBOUNCE_MS);
  const index = useMemo(() => new Fuse(all, SEARCH_OPTIONS), [all]);
  // A blank term gives the full list in its own order, while a search gives the order of Fuse's
  // matches.
  const options = searchTerm ? index.search(searchTerm).map(({ item }) => item) : all;
  return { typedTerm, searchTerm, debouncedSetSearchTerm, options };
}

export interface RegionRecord {
  code: string;
  region: string;
  id: number;
}

/** Keys that are whole numbers come in rising order by themselves. */
export const toRegionRecords = (regions: Record<string, { abbr: string; name: string }>) =>
  Object.entries(regions).map(
    ([id, { abbr, name }]): RegionRecord => ({ code: abbr, region: name, id: Number(id) }),
  );

export function useRegions(countryCode: string | undefined) {
  const { localeInfo, isLoadingLocaleInfo, failureCount } = useLocaleInfo(countryCode);
  const regions = localeInfo?.provinces;
  const regionsIndex = useMemo(
    () =>
      regions && new Fuse(toRegionRecords(regions), { keys: ['region', 'code'], threshold: 0.4 }),
    [regions],
  );
  // Failures count only while loading still goes on, so the flag falls again once the provinces
  // are in.
  const isStalled = isLoadingLocaleInfo && failureCount >= FAILURES_UNTIL_STALLED;
  return { regions, regionsIndex, isLoading: isLoadingLocaleInfo, isStalled };
}
