/*
 * Decides which screen shows the whole of a filtered list and opens it. getFilterList is a pure
 * choice between three routes with their parameters, and useOpenExploreFilterList supplies the
 * translation, the available routes and the search setting, then navigates. Keeping the choice
 * apart from the hooks lets it be tested without a screen.
 */
import type { AssetTab } from '@frontend/explore-content';
import { useIsExploreSearchApiEnabled } from '@frontend/trade-foundation';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import {
  asAssetFilter,
  filterTypeToAssetTab,
  filterTypeToSectionVariant,
  type HomeFilterType,
} from '../filters/filterTypes';
import {
  getAssetTypeTitle,
  getPrimaryFilter,
  getSecondaryFilters,
  PRIMARY_FILTERS,
} from '../filters/homeFilters';
import { useTranslation } from '../filters/texts';

export interface FilteredListParams {
  filter: HomeFilterType;
  title: string;
  description: string;
  assetTab: AssetTab;
}

export interface SectionListParams {
  variant: string;
  title: string;
  subtitle: string;
  assetTab: AssetTab;
  subclass?: string;
  /** A theme among the coins, or a sector. */
  category?: string;
}

type Translate = Parameters<typeof getSecondaryFilters>[0];

type FilterList =
  | { route: 'FuturesContractSelect' }
  | { route: 'ExploreSectionListView'; params: SectionListParams }
  | { route: 'SimpleFilteredAssetList'; params: FilteredListParams };

/**
 * Types with finer filters look up id among them; other types look themselves up among the primary
 * filters. If no finer filter matches, the title falls back to that of the asset type and the
 * subtitle is empty. If nothing is found at all, both are empty strings.
 */
function getHeading(t: Translate, id: HomeFilterType, type: HomeFilterType) {
  const finer = getSecondaryFilters(t)[type];
  const primaryId = PRIMARY_FILTERS.find((candidate) => candidate === type);
  const filter = finer
    ? finer.find((candidate) => candidate.id === id)
    : primaryId && getPrimaryFilter(t, primaryId);
  return {
    title: filter?.title ?? (finer && getAssetTypeTitle(t, type)) ?? '',
    subtitle: filter ? (filter.description ?? t(filter.label)) : '',
  };
}

/** The full list of a filter: `id` is the finer one, or the primary `type` again. */
export function getFilterList(
  t: Translate,
  id: HomeFilterType,
  type: HomeFilterType,
  hasSectionLists: boolean,
): FilterList | undefined {
  const assetTab = filterTypeToAssetTab[type];
  // A type without an asset tab has no full list, and the caller then does nothing. This comes
  // before the perps case, so perps needs a tab in the mapping as well.
  if (!assetTab) return undefined;
  if (type === 'perps') return { route: 'FuturesContractSelect' };
  const { title, subtitle } = getHeading(t, id, type);
  // The lists of sections come from the catalogue, which knows nothing of on-chain tokens.
  if (hasSectionLists && id !== 'dex') {
    // All bundles, the best first, and not only those that gained.
    const variant = id === 'bundles' ? 'mostPopular' : (filterTypeToSectionVariant[id] ?? id);
    return { route: 'ExploreSectionListView', params: { variant, title, subtitle, assetTab } };
  }
  // Tokenized assets are listed here under mostPopular: the tab already narrows the list to them,
  // so the filter only has to give the order.
  const filter = id === 'tokenizedAssets' ? 'mostPopular' : asAssetFilter(id);
  return {
    route: 'SimpleFilteredAssetList',
    params: { filter, title, description: subtitle, assetTab },
  };
}

export function useOpenExploreFilterList() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const openContracts = useOptionalRoute('FuturesContractSelect');
  const openSectionList = useOptionalRoute('ExploreSectionListView');
  // The setting alone is not enough: without the route, the section list could not be opened, so
  // the simple list is chosen instead. The hook stands left of && so that it runs on every render.
  const hasSectionLists = useIsExploreSearchApiEnabled() && openSectionList !== undefined;

  // Optional routes are called with ?. and do nothing where they are absent. The simple list goes
  // through the root navigation, which needs no such check.
  return function openExploreFilterList(id: HomeFilterType, type: HomeFilterType): void {
    const list = getFilterList(t, id, type, hasSectionLists);
    if (list?.route === 'FuturesContractSelect') openContracts?.(undefined);
    else if (list?.route === 'ExploreSectionListView') openSectionList?.(list.params);
    else if (list) navigation.navigate(list.route, list.params);
  };
}
