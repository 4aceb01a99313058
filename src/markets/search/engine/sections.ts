import type { AssetTab } from '@frontend/explore-content';
import { getAssetKey } from '@frontend/trading-utils';
import type { AssetList } from './assetsByType';
import {
  dividerItem,
  filterOutLastNonAssetItem,
  mapAssetToListItem,
  type SearchListEntry,
  tabSkeletonItems,
  toSection,
} from './entries';

/** What a tab has found so far. */
export interface TabList {
  assets: AssetList;
  isLoading?: boolean;
  /** Set while its assets can't be loaded. */
  retry?: () => void;
  /** Set while the backend has further pages. */
  fetchMore?: () => void;
}

export interface Section extends TabList {
  tab: AssetTab;
  header: string;
}

const MAX_SECTION_ITEMS = 5;

/** The beginning of each type's list. `shownAbove` are left out, since a list holds an asset once. */
export function getAllTabSectionsItems(
  sections: readonly Section[],
  shownAbove: AssetList = [],
): SearchListEntry[] {
  const shown = new Set(shownAbove.map(getAssetKey));
  const firstMissing = sections.find(({ assets, retry }) => retry && assets.length === 0);
  const entries = sections.flatMap((section): SearchListEntry[] => {
    if (section === firstMissing) return [{ type: 'failure' }];
    const { tab, header, assets, fetchMore } = section;
    const rest = assets.filter((asset) => !shown.has(getAssetKey(asset)));
    if (rest.length === 0) return [];
    return [
      {
        type: 'header',
        header,
        tab,
        showMoreTab: rest.length > MAX_SECTION_ITEMS ? tab : undefined,
        itemsCount: rest.length,
        maxItems: MAX_SECTION_ITEMS,
        isPaginated: fetchMore !== undefined,
      },
      ...rest.slice(0, MAX_SECTION_ITEMS).map(mapAssetToListItem),
      dividerItem,
    ];
  });
  return filterOutLastNonAssetItem(entries);
}

export interface TabResults extends Omit<TabList, 'assets'> {
  entries: readonly SearchListEntry[];
  /** Of all that the tab found, whether or not it shows them. */
  count: number;
}

/** What "All" puts before the sections of the types, such as the watchlist. */
interface FirstSection extends Pick<TabList, 'assets' | 'isLoading'> {
  header: string;
}

/** Rows that came in above others would move them from under the finger, so those below wait. */
function getSettledSections(sections: readonly Section[]): readonly Section[] {
  const loading = sections.findIndex(({ isLoading }) => isLoading);
  return loading < 0 ? sections : sections.slice(0, loading + 1);
}

export function getTabResults(
  sections: readonly Section[],
  activeTab: AssetTab,
  first?: FirstSection,
): TabResults {
  const isAll = activeTab === 'all';
  if (isAll && first?.isLoading) return { entries: [], count: 0, isLoading: true };
  const shown = isAll ? sections : sections.filter(({ tab }) => tab === activeTab);
  const assets = shown[0]?.assets ?? [];
  const retries = shown.flatMap(({ retry }) => retry ?? []);
  const isLoading = shown.some((section) => section.isLoading);

  const lead = first?.assets.length ? [...toSection(first.header, first.assets), dividerItem] : [];
  const entries = isAll
    ? filterOutLastNonAssetItem([
        ...lead,
        ...getAllTabSectionsItems(getSettledSections(shown), first?.assets),
      ])
    : assets.map(mapAssetToListItem);
  return {
    // An empty list has a placeholder of its own.
    entries: isLoading && entries.length > 0 ? [...entries, ...tabSkeletonItems] : entries,
    count: shown.reduce((sum, section) => sum + section.assets.length, 0),
    isLoading,
    retry: retries.length > 0 ? () => callAll(retries) : undefined,
    fetchMore: isAll ? undefined : shown[0]?.fetchMore,
  };
}

function callAll(functions: readonly (() => void)[]): void {
  for (const call of new Set(functions)) call();
}

/** For a picker with one list and no tabs. */
export const toResults = ({ assets, ...state }: TabList): TabResults => ({
  ...state,
  entries: assets.map(mapAssetToListItem),
  count: assets.length,
});
