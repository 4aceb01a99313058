import { useState } from 'react';
import { useSelector } from 'react-redux';
import { favoritesSelector } from '../../../base/preferences';
import {
  getTabResults,
  type SearchControls,
  type SearchViewData,
  sortAssetsByFavorites,
  type TabResults,
  useSearchSections,
} from '../../../markets/search';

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
