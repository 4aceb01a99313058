/*
 * Describes the search list as one flat array in which `type` tells headers, assets and
 * placeholders apart. Sections are assembled without checking whether they are empty, and the
 * filters here then remove what has no asset to go with. Each filter returns a new array and
 * leaves its input as it was.
 */
import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import { getAssetKey } from '@frontend/trading-utils';
import type { ReactElement } from 'react';

export interface HeaderEntry {
  type: 'header';
  header: string | ReactElement;
  /** Of a section that lists one type of asset. */
  tab?: AssetTab;
  /** Set when the section shows only its beginning. */
  showMoreTab?: AssetTab;
  itemsCount?: number;
  maxItems?: number;
  /** The backend has more than `itemsCount`. */
  isPaginated?: boolean;
}

export type SearchListEntry =
  | HeaderEntry
  | { type: 'asset'; asset: AssetEntry }
  | { type: 'skeleton' }
  | { type: 'divider' }
  /** Where assets that can't be loaded would begin. */
  | { type: 'failure' };

export const mapAssetToListItem = (asset: AssetEntry): SearchListEntry => ({
  type: 'asset',
  asset,
});

export const dividerItem: SearchListEntry = { type: 'divider' };

export const tabSkeletonItems: readonly SearchListEntry[] = Array.from({ length: 3 }, () => ({
  type: 'skeleton',
}));

export const assetsOf = (entries: readonly SearchListEntry[]): AssetEntry[] =>
  entries.flatMap((entry) => (entry.type === 'asset' ? [entry.asset] : []));

export const basicKeyExtractor = getAssetKey;

/**
 * An asset's key does not depend on its row, so it survives a reorder, but the same asset listed
 * twice would give the same key twice. Other rows have nothing but type and position, as in
 * "divider-0".
 */
export const keyExtractor = (entry: SearchListEntry, index = 0): string =>
  entry.type === 'asset' ? basicKeyExtractor(entry.asset) : `${entry.type}-${index}`;

export const getItemType = ({ type }: SearchListEntry) => type;

export function filterOutHeadersWithoutAssets(
  entries: readonly (SearchListEntry | undefined)[],
): SearchListEntry[] {
  const kept: SearchListEntry[] = [];
  let hasAssetsBelow = false;
  // Going from the bottom up, a header knows at once whether an asset lies between it and the next
  // header. Dividers, skeletons and failures are kept and do not change the answer.
  for (const entry of [...entries].reverse()) {
    if (!entry) continue;
    if (entry.type !== 'header' || hasAssetsBelow) kept.push(entry);
    if (entry.type === 'asset' || entry.type === 'header') hasAssetsBelow = entry.type === 'asset';
  }
  return kept.reverse();
}

/**
 * Without an asset `findLastIndex` gives -1, so the slice ends at 0 and is empty.
 */
export const filterOutLastNonAssetItem = (entries: readonly SearchListEntry[]) =>
  entries.slice(0, entries.findLastIndex(({ type }) => type === 'asset') + 1);

/** A header over its assets; nothing without any. */
export const toSection = (header: string, assets: readonly AssetEntry[]): SearchListEntry[] =>
  filterOutHeadersWithoutAssets([{ type: 'header', header }, ...assets.map(mapAssetToListItem)]);
