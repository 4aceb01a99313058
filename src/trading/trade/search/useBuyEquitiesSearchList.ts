import { useAssetsWithData, useDisplayCurrency } from '../../../markets/markets';
import {
  getTabResults,
  type SearchControls,
  useSearchSections,
  useWatchedAssets,
} from '../../../markets/search';

import { useIsSearchApiInTradeEnabled } from '../context';
import { asCurrency } from '../define/form/trade';
import { useTranslation } from './texts';
import { useDiscoverabilityAssets } from './useDiscoverabilityAssets';
import type { VariantProps } from './usePick';

const MAX_POPULAR = 3;

/** Before anything is typed, "All" starts with the watchlist and the chips with what was traded. */
export function useBuyEquitiesSearchList(
  { params, ...data }: VariantProps,
  controls: SearchControls,
) {
  const { t } = useTranslation();
  const { activeTab, searchTerm } = controls;
  const { sections, keepListable, recentlyTradedOf } = useSearchSections(data, controls, {
    // What pays for the purchase is no purchase, also where it is starred.
    exclude: [...(params.excludeAssets ?? []), asCurrency(useDisplayCurrency())],
    hasFuzzyBundles: true,
  });
  const favourites = useWatchedAssets();
  const offered = useDiscoverabilityAssets({
    mode: 'buy',
    enabled: useIsSearchApiInTradeEnabled(),
  });
  const popular = useAssetsWithData(offered.data?.slice(0, MAX_POPULAR) ?? []);

  // Somebody without a watchlist gets the catalogue's proposals in its place.
  const first =
    favourites.assets.length > 0 || favourites.isLoading
      ? {
          header: t('SEARCH.HEADER.WATCHLIST'),
          assets: keepListable(favourites.assets),
          isLoading: favourites.isLoading,
        }
      : {
          header: t('SEARCH.HEADER.POPULAR'),
          assets: keepListable(popular.assets),
          isLoading: offered.isLoading || popular.isLoading,
        };
  return {
    sections,
    results: getTabResults(sections, activeTab, searchTerm === '' ? first : undefined),
    recentlyTraded: recentlyTradedOf(activeTab),
    allAssets: keepListable(data.assets),
  };
}
