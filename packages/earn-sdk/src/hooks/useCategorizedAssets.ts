import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { useGetMarketCap } from '@frontend/zweb-internal-handlers';
import { useCallback, useMemo } from 'react';
import { useGetAssetInfoList } from '../queries/singleAsset/assetInfoAndRate';
import { requestOptions } from '../requestOptions';
import { useAutoEarnStrategies } from '../views/useEarnStrategies';

interface WithAsset {
  asset: string;
}

type SortAssets<Item> = (items: Item[]) => Item[];

interface Args<Item> {
  strategiesWithBalances: readonly Item[];
  sortAssetsByMarketCapRank: SortAssets<Item>;
  assetInfo: readonly Pick<AssetInfo, 'asset' | 'subclass'>[] | undefined;
}

export function categorizeAssets<Item extends WithAsset>({
  strategiesWithBalances,
  sortAssetsByMarketCapRank,
  assetInfo = [],
}: Args<Item>) {
  const subclasses = new Map(assetInfo.map(({ asset, subclass }) => [asset, subclass]));
  const ofSubclass = (subclass: string) =>
    strategiesWithBalances.filter(({ asset }) => subclasses.get(asset) === subclass);
  return {
    cryptoAssets: sortAssetsByMarketCapRank(ofSubclass('crypto')),
    stablecoinAssets: sortAssetsByMarketCapRank(ofSubclass('stable_coin')),
    fiatAssets: ofSubclass('fiat'),
  };
}

export function useCategorizedAssets<Item extends WithAsset>({
  strategiesWithBalances,
  sortAssetsByMarketCapRank,
  assetInfo,
}: Args<Item>) {
  return useMemo(
    () => categorizeAssets({ strategiesWithBalances, sortAssetsByMarketCapRank, assetInfo }),
    [strategiesWithBalances, sortAssetsByMarketCapRank, assetInfo],
  );
}

const UNRANKED = Number.MAX_SAFE_INTEGER;

/** The largest market first. */
function useSortByMarketCapRank<Item extends WithAsset>(): SortAssets<Item> {
  const { data } = useGetMarketCap({
    params: {
      query: { sort_by: 'market_cap', sort_order: 'descending', tradable: true },
      options: requestOptions,
    },
  });
  const caps = data?.data;
  return useCallback(
    (items) => {
      const rankOf = ({ asset }: Item) => caps?.[asset]?.market_cap_rank ?? UNRANKED;
      return items.toSorted((one, other) => rankOf(one) - rankOf(other));
    },
    [caps],
  );
}

/** Each asset once, however many strategies there are for it. */
const uniqueByAsset = <Item extends WithAsset>(items: readonly Item[]): Item[] =>
  [...new Map(items.toReversed().map((item) => [item.asset, item])).values()].toReversed();

/** The assets that earn by themselves, by kind. */
export function useRewardsAssetsCategorized() {
  const { strategies } = useAutoEarnStrategies();
  return useCategorizedAssets({
    strategiesWithBalances: uniqueByAsset(strategies),
    sortAssetsByMarketCapRank: useSortByMarketCapRank(),
    assetInfo: useGetAssetInfoList().data,
  });
}
