import { useTap } from '@frontend/app-core';
import { allPricesReadAt$, areAllPricesFailing$, retryAllPrices$ } from '../prices/allPricesRead';
import { marketStatistics$ } from './marketStatistics';
import { type AssetFilterType, sortAssets } from './sortAssets';
import { type AssetTab, useFilteredEquities, useTokenizedAssets } from './stockLists';
import { useFilteredAssets } from './useFilteredAssets';
import { useSortedFiatAssets } from './useSortedFiatAssets';

/** The tabs that list currencies, and the list that each takes in place of the filter's. */
const CURRENCY_TABS = new Map<AssetTab, AssetFilterType | undefined>([
  ['all', undefined],
  ['crypto', undefined],
  ['stable_coin', 'stablecoins'],
]);

/** Whatever these ask for, no share has it. */
const CURRENCY_FILTERS: readonly AssetFilterType[] = ['earning', 'forex', 'perps', 'stablecoins'];

/** All that a tab lists, whatever its class, in the order of the filter. */
export function useFilteredAssetsAndEquities(
  filter: AssetFilterType,
  tab: AssetTab,
  subclass?: string,
) {
  const currencies = useFilteredAssets(CURRENCY_TABS.get(tab) ?? filter, {
    enabled: CURRENCY_TABS.has(tab),
  });
  const fiat = useSortedFiatAssets({ enabled: tab === 'forex' });
  // Only those with a price are listed, and on the very first start none has one yet.
  const isFiatMissing = useTap(allPricesReadAt$) === 0 && tab === 'forex' && fiat.length === 0;
  const isFiatFailing = useTap(areAllPricesFailing$) && isFiatMissing;
  const tabOfShares = CURRENCY_FILTERS.includes(filter) ? 'none' : tab;
  const equities = useFilteredEquities(filter, tabOfShares);
  // Beside their shares, the twins would only repeat them.
  const tokenized = useTokenizedAssets(tabOfShares, subclass, { enabled: !equities.enabled });
  const statistics = useTap(marketStatistics$);

  const assets = [...currencies.assets, ...fiat, ...equities.data, ...tokenized.assets].filter(
    (asset) => !subclass || asset.subclass === subclass,
  );
  // Shares come in the order of their change, so once one went the other way, all that follow did.
  const isOver =
    ['gainers', 'losers'].includes(filter) &&
    sortAssets(equities.data, statistics, filter).length < equities.data.length;
  return {
    assets: sortAssets(assets, statistics, filter),
    isFetching: (isFiatMissing && !isFiatFailing) || equities.isFetching || tokenized.isLoading,
    isError: isFiatFailing || (equities.enabled ? equities.isError : tokenized.isError),
    loadMore(): void {
      if (equities.enabled && !isOver && equities.hasNextPage && !equities.isFetching)
        void equities.fetchNextPage();
    },
    async refetch(): Promise<void> {
      if (isFiatMissing) retryAllPrices$.next();
      await (equities.enabled ? equities : tokenized).refetch({ cancelRefetch: false });
    },
  };
}
