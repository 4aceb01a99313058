import { useRecentSearches } from '../engine/recents';
import { getTabResults, type TabResults, toResults } from '../engine/sections';
import type { SearchControls } from '../engine/useSearchControls';
import { useSearchSections } from '../engine/useSearchSections';
import type { SearchViewData } from '../searchViewSelector';
import { useTranslation } from '../texts';

const MAX_RECENT_SEARCHES = 5;

/** Before anything is typed, "All" has the recent searches and then the beginning of each type. */
export function useExploreSearchList(data: SearchViewData, controls: SearchControls): TabResults {
  const { t } = useTranslation();
  const { activeTab, searchTerm } = controls;
  const { sections, keepListable } = useSearchSections(data, controls);
  const recent = useRecentSearches();
  if (activeTab !== 'all' || searchTerm !== '') return getTabResults(sections, activeTab);

  const results = getTabResults(sections, activeTab, {
    header: t('SEARCH.HEADER.RECENT_SEARCHES'),
    assets: keepListable(recent.assets).slice(0, MAX_RECENT_SEARCHES),
  });
  // Rows that came in above others would move them from under the finger.
  return recent.isLoading || results.isLoading
    ? toResults({ assets: [], isLoading: true })
    : results;
}
