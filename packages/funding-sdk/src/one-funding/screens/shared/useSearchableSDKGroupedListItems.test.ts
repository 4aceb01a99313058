/*
 * Runs the search hook on three rows in two groups and compares the titles left in each group,
 * which pins down case, order, reach and the empty query.
 */
import { act, renderHook } from '@testing-library/react';
import type { FundingSDKListItem } from '../../../core/types';
import { useSearchableSDKGroupedListItems } from './useSearchableSDKGroupedListItems';

const row = (itemTitle: string, copyValue: string) =>
  ({ itemTitle, data: { sdkAddress: { copyValue } } }) as FundingSDKListItem;

/**
 * The digits start at character 34 and the letters at 54. With a reach of 0.2 × 200 = 40
 * characters, the first are found and the second are not.
 */
const sdkGroupedListItems = [
  { groupTitle: 'A', items: [row('Phone', `${'q'.repeat(34)}12345678`)] },
  { groupTitle: 'B', items: [row('my cold', `${'q'.repeat(54)}wxyzwxyz`), row('cold', 'z')] },
];

test.each([
  ['COLD', [['my cold', 'cold']]],
  ['12345678', [['Phone']]],
  ['wxyzwxyz', []],
  ['', [['Phone'], ['my cold', 'cold']]],
])('a search for "%s"', (query, titles) => {
  const { result } = renderHook(() => useSearchableSDKGroupedListItems({ sdkGroupedListItems }));
  act(() => result.current.setSearchQuery(query));
  const found = result.current.filteredSDKGroupedListItems;
  expect(found?.map(({ items }) => items.map(({ itemTitle }) => itemTitle))).toEqual(titles);
  // Three rows meet the default minimum, and it stays true even when a query finds nothing.
  expect(result.current.searchEnabled).toBe(true);
});
