import { useState } from 'react';
import { useSelector } from 'react-redux';
import { favoritesSelector } from '../../../base/preferences/preferencesSlice';
import { sortAssetsByFavorites } from '../../../markets/search/engine/order';
import { getTabResults, type TabResults } from '../../../markets/search/engine/sections';
import type { SearchControls } from '../../../markets/search/engine/useSearchControls';
import { useSearchSections } from '../../../markets/search/engine/useSearchSections';
import type { SearchViewData } from '../../../markets/search/searchViewSelector';

/** The favourites lead each list as they stood at first: a row must not jump as it is starred. */
export function useWatchlistResults(data: SearchViewData, controls: SearchControls): TabResults {
  const favourites = useSelector(favoritesSelector);
  const [firstCodes] = useState(() => favourites.map(({ asset }) => asset));
  const { sections } = useSearchSections(data, controls);
  const codes = controls.searchTerm === '' ? firstCodes : [];
  return getTabResults(
    sections.map((section) => ({
      ...section,
      assets: sortAssetsByFavorites([...section.assets], codes),
    })),
    controls.activeTab,
  );
}
