/*
 * Builds the results for the tabs of the explore search, with recent searches on top where they
 * apply.
 */
import {
  getTabResults,
  type SearchControls,
  type SearchViewData,
  searchTexts,
  type TabResults,
  useRecentSearches,
  useSearchSections,
} from '../../../markets/search';

const { useTranslation } = searchTexts;

const MAX_RECENT_SEARCHES = 5;

/** Before anything is typed, "All" has the recent searches and then the beginning of each type. */
export function useExploreSearchList(data: SearchViewData, controls: SearchControls): TabResults {
  const { t } = useTranslation();
  const { activeTab, searchTerm } = controls;
  const { sections, keepListable } = useSearchSections(data, controls, {
    hasOwnCurrency: searchTerm !== '',
  });
  const recent = useRecentSearches();
  // The term isn't trimmed, so a single space already counts as typed and hides the recent
  // searches.
  if (activeTab !== 'all' || searchTerm !== '') return getTabResults(sections, activeTab);

  // Filtering comes before the cut: of seven recent assets with two that can't be listed, five
  // still show.
  return getTabResults(sections, activeTab, {
    header: t('SEARCH.HEADER.RECENT_SEARCHES'),
    assets: keepListable(recent.assets).slice(0, MAX_RECENT_SEARCHES),
    isLoading: recent.isLoading || sections.some(({ isLoading }) => isLoading),
  });
}
