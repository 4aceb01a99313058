/*
 * Finds the assets of one category from one of two sources: paged equities for stocks and funds,
 * or the full list of categories for everything else. Both queries are set up on every render, as
 * hooks must be, and `enabled` lets at most one of them fetch.
 */
import type { AssetTab } from '@frontend/explore-content';
import { useGetAllAssetCategories } from '@frontend/zweb-internal-handlers';
import {
  NO_ASSETS,
  useAssetsWithData,
  useDisplayCurrency,
  useEquitiesQuery,
} from '../../../markets/markets';

/**
 * Five minutes.
 */
const STALE_TIME_MS = 300_000;

/** The members of a theme among the coins, or of a sector among the stocks and funds. */
export function useCategoryAssets(tab: AssetTab, category: string | undefined) {
  const isOfShares = tab === 'stock' || tab === 'etf';
  const stocks = useEquitiesQuery({
    category,
    subclass: isOfShares ? tab : undefined,
    enabled: isOfShares && category !== undefined,
    staleTime: STALE_TIME_MS,
  });
  const categories = useGetAllAssetCategories({
    params: { query: { display_asset: useDisplayCurrency() } },
    options: { enabled: !isOfShares && category !== undefined, staleTime: STALE_TIME_MS },
  });
  // An unknown category gives no members, and so an empty list instead of an error.
  const members = categories.data?.find((each) => each.category === category)?.assets;
  const coins = useAssetsWithData(members ?? NO_ASSETS);

  if (isOfShares) {
    const { data, isError, refetch } = stocks;
    return {
      assets: data?.pages.flat(),
      isError,
      refetch,
      // The coins have no counterpart to this, since their members arrive all at once.
      loadMore: () => void stocks.fetchNextPage(),
    };
  }
  return {
    assets: categories.data && !coins.isLoading ? coins.assets : undefined,
    isError: categories.isError || coins.isError,
    refetch: () => Promise.all([categories.refetch(), coins.refetch()]),
  };
}
