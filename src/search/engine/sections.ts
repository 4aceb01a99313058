import type { AssetTab } from '@frontend/explore-content';
import { getAssetKey } from '@frontend/trading-utils';
import type { AssetList } from './assetsByType';
import {
  dividerItem,
  filterOutLastNonAssetItem,
  mapAssetToListItem,
  type SearchListEntry,
  tabSkeletonItems,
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
  const entries = sections.flatMap(({ tab, header, assets, fetchMore }): SearchListEntry[] => {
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

/** Placeholders follow what is there, as long as more is on its way. */
export const withSkeletons = (entries: readonly SearchListEntry[], isLoading = false) =>
  isLoading && entries.length > 0 ? [...entries, ...tabSkeletonItems] : entries;
