/*
 * Turns what the customer is offered into the category filters for a tab. Hooks tell the state of
 * equities, tokenized assets and bundles, the search mode narrows that to one set of options, and
 * getFilters hands these to convertTabToFilters. While isLoading is true the offer may still
 * change, and the filters with it.
 */
import {
  type CategoryFilter,
  convertTabToFilters,
  type TabFilterOptions,
} from '@frontend/asset-catalog-search';
import type { AssetTab } from '@frontend/explore-content';
import {
  isAwaitingOffer,
  useIsBundlesEnabled,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../../markets';

export type SearchMode = 'explore' | 'buy' | 'sell' | 'convert';

interface Configurations {
  equities: ReturnType<typeof useIsEquitiesEnabled>;
  tokenized: ReturnType<typeof useTokenizedAssetsConfig>;
  areBundlesEnabled: boolean;
}

/**
 * Anybody may look at what is on offer; a trade lists only what it can get to, and also what it may
 * get to once the stock account is known.
 */
function getVisibleStocks(mode: SearchMode, { equities, tokenized }: Configurations) {
  if (mode === 'explore') return { stocks: equities.enabled, twins: tokenized.enabled };
  // Only a purchase lists stocks, and it does so even while their state is loading. For twins
  // canOnboard is enough; failing that, a purchase needs canTrade, a sale or conversion
  // canConvert.
  return {
    stocks: mode === 'buy' && (equities.canOnboard || equities.canTrade || equities.isLoading),
    twins: tokenized.canOnboard || (mode === 'buy' ? tokenized.canTrade : tokenized.canConvert),
  };
}

function getFilterOptions(mode: SearchMode, configurations: Configurations): TabFilterOptions {
  const { equities, tokenized, areBundlesEnabled } = configurations;
  const { stocks, twins } = getVisibleStocks(mode, configurations);
  // Buying with tradable equities and no twins gives 'equities'; selling with canConvert gives
  // 'holdex', since stocks is false there.
  const withoutTwins = stocks ? 'equities' : 'none';
  const withTwins = stocks ? 'both' : 'holdex';
  return {
    allIncludesFiat: mode === 'explore',
    bundles: areBundlesEnabled &&
      (mode === 'buy' || mode === 'explore') && {
        canSee: true,
        withTokenizedAssets: tokenized.bundlesEnabled,
        withEquities: equities.usRiaEquitiesBundlesEnabled,
      },
    equitiesAndHoldex: twins ? withTwins : withoutTwins,
  };
}

/**
 * Narrows equity filters to plain stocks in a copy, and passes other categories through as they
 * are.
 */
const withoutFunds = (filter: CategoryFilter): CategoryFilter =>
  filter.category === 'equity' ? { ...filter, subcategory: 'stock' } : filter;

export function useEnabledSearchFilters({
  mode,
  enabled = true,
}: {
  mode: SearchMode;
  enabled?: boolean;
}) {
  const equities = useIsEquitiesEnabled({ enabled });
  const tokenized = useTokenizedAssetsConfig({ enabled });
  const areBundlesEnabled = useIsBundlesEnabled({ enabled });
  const options = getFilterOptions(mode, { equities, tokenized, areBundlesEnabled });
  return {
    getFilters(tab: AssetTab): CategoryFilter[] {
      const filters = convertTabToFilters(tab, options);
      return equities.canSeeETFs ? filters : filters.map(withoutFunds);
    },
    isLoading: isAwaitingOffer(equities) || tokenized.isLoading,
  };
}
