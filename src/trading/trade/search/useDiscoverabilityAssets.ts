import { useAssetCatalogSearch } from '@frontend/asset-catalog-search';
import { type SearchMode, useEnabledSearchFilters, useHiddenAssets } from '../../../markets/search';

/** What the catalogue offers before anything is typed. Asking early has it ready for the search. */
export function useDiscoverabilityAssets({
  mode,
  enabled,
}: {
  mode: SearchMode;
  enabled: boolean;
}) {
  const filters = useEnabledSearchFilters({ mode, enabled });
  const hidden = useHiddenAssets();
  const isPreparing = filters.isLoading || hidden.isLoading;
  const { data, isLoading } = useAssetCatalogSearch(
    { filters: filters.getFilters('all'), exclude: hidden.hiddenAssets },
    { enabled: enabled && !isPreparing },
  );
  return { data, isLoading: enabled && (isPreparing || isLoading) };
}
