/*
 * Fuzzy search over a grouped list that keeps its grouping. The groups are flattened into entries
 * that remember their position, Fuse searches those, and the positions found are used to filter
 * the original groups. Groups left without items drop out.
 */
import Fuse from 'fuse.js';
import { useMemo, useState } from 'react';
import type { FundingSDKGroupedListItems } from '../../../core/types';
import { isGroupWithItems } from '../../../core/utils';

/**
 * Fuse scores an exact match by its offset divided by `distance`, so text starting beyond
 * character 40 is out of reach. In an eight-letter query one wrong letter costs 1/8 = 0.125 and
 * passes at the very start; two cost 0.25 and don't.
 */
const SEARCH_SETTINGS = {
  keys: ['item.itemTitle', 'item.itemDescription', 'item.data.sdkAddress.copyValue'],
  threshold: 0.2,
  distance: 200,
  findAllMatches: true,
  isCaseSensitive: false,
};

/**
 * The first item of the second group is "1-0". Keys hold only for the list they were made from.
 */
const identify = (groupIndex: number, itemIndex: number) => `${groupIndex}-${itemIndex}`;

/** Matches keep their places in the list: the order of relevance is not used. */
export function useSearchableSDKGroupedListItems({
  sdkGroupedListItems,
  minItemsToEnableSearch = 3,
}: {
  sdkGroupedListItems: FundingSDKGroupedListItems | undefined;
  minItemsToEnableSearch?: number;
}) {
  const [searchQuery, setSearchQuery] = useState('');
  const entries = useMemo(
    () =>
      sdkGroupedListItems?.flatMap(({ items }, groupIndex) =>
        items.map((item, itemIndex) => ({ groupIndex, itemIndex, item })),
      ) ?? [],
    [sdkGroupedListItems],
  );
  // Building the index is the costly part, so it depends on the entries and not on the query.
  const index = useMemo(
    () => (entries.length > 0 ? new Fuse(entries, SEARCH_SETTINGS) : undefined),
    [entries],
  );
  const filteredSDKGroupedListItems = useMemo(() => {
    // With no query the list is returned as it came, also when it is undefined.
    if (!searchQuery || !index || !sdkGroupedListItems) return sdkGroupedListItems;
    const matches = new Set(
      index.search(searchQuery).map(({ item }) => identify(item.groupIndex, item.itemIndex)),
    );
    return sdkGroupedListItems
      .map((group, groupIndex) => ({
        ...group,
        items: group.items.filter((_, itemIndex) => matches.has(identify(groupIndex, itemIndex))),
      }))
      .filter(isGroupWithItems);
  }, [index, sdkGroupedListItems, searchQuery]);

  // Counts the items of all groups before filtering, so typing a query can't switch the search
  // off.
  const searchEnabled = entries.length >= minItemsToEnableSearch;
  return { searchEnabled, searchQuery, setSearchQuery, filteredSDKGroupedListItems };
}
