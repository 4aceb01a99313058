/*
 * Narrows the searched assets to coins and gives them, with the state of the asset lists, the
 * shape of a tab's results.
 */
import { TabToFilters } from '../engine/assetsByType';
import { type TabResults, toResults } from '../engine/sections';
import { useAssetListState } from '../engine/useAssetListState';
import { useSearchableAssetList } from '../engine/useSortAssets';
import type { SearchViewData } from '../searchViewSelector';

/** For a picker that offers coins alone. */
export function useCoinResults(data: SearchViewData, searchTerm: string): TabResults {
  const found = useSearchableAssetList({ ...data, searchTerm });
  // `assets` follows the spread, so the coins win over a list in that state.
  return toResults({ ...useAssetListState(), assets: found.filter(TabToFilters.crypto) });
}
