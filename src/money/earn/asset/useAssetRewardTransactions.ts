/*
 * Reads the reward transactions of one asset, page by page. It first works out in which assets the
 * strategies pay, asks for rewards in those, and then removes the rows known to come from another
 * asset's strategy. The same list of paid assets decides how far the history screen can be
 * narrowed.
 */
import { quoteSelector } from '@frontend/app-core';
import { type EarnStrategy, useAllEarnStrategiesWithAllocation } from '@frontend/earn-sdk';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type TransactionListItem,
  useInfiniteScrollTransactionsV2ListData,
} from '@frontend/portfolio-sdk';
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useToEarnAsset } from '../useEarnAsset';

const PAGE_SIZE = 20;
/**
 * One shared array, so that missing data gives the same reference on each render.
 */
const NONE: readonly TransactionListItem[] = [];

const categories = ['earn_rewards'] as const;

/** A few strategies pay in another asset than their own. */
const getRewardAssets = (asset: string, strategies: readonly EarnStrategy[]): string[] => {
  const paidIn = strategies
    .filter((strategy) => strategy.asset === asset)
    .flatMap(({ reward_assets = {} }) =>
      Object.keys(reward_assets).length > 0 ? Object.keys(reward_assets) : [asset],
    );
  // For asset A, one strategy paying in B and one naming no reward asset give [B, A], and
  // duplicates are merged. Without any matching strategy the asset itself is used, so the request
  // always names at least one.
  return paidIn.length > 0 ? [...new Set(paidIn)] : [asset];
};

/** Whether another asset has earned it. Where the backend doesn't name the strategy, nobody knows. */
function isOfAnother({ details }: ConsolidatedTransaction, ids: readonly string[]): boolean {
  const strategyId = details?.extended?.strategy_id;
  return typeof strategyId === 'string' && ids.includes(strategyId);
}

/** What an asset has been paid, the latest first. */
export function useAssetRewardTransactions(asset: string) {
  const toEarnAsset = useToEarnAsset();
  const quote = useSelector(quoteSelector) || 'USD';
  const { strategies } = useAllEarnStrategiesWithAllocation({ onlyAllocated: true });
  const assets = getRewardAssets(asset, strategies).map(toEarnAsset);
  const others = strategies.filter((each) => each.asset !== asset).map(({ id }) => id);
  const { data, rawData, isLoading, isFetching, isError, refetch, hasNextPage, loadMore } =
    useInfiniteScrollTransactionsV2ListData(
      {
        params: {
          page_size: PAGE_SIZE,
          quote,
          categories,
          assets: assets.map((paid) => ({ asset: paid.asset, class: paid.asset_class })),
        },
      },
      useSelector(isAuthenticatedSelector),
    );
  // Matched by reference id, since the strategy is read from the raw rows and the list rows are
  // what gets returned. Rows that name no strategy are kept.
  const foreign = rawData?.filter((each) => isOfAnother(each, others)).map(({ ref_id }) => ref_id);
  // The history parameters hold a single asset. With two or more paid assets they carry just the
  // category, as naming one would hide the others' payouts.
  const [paidIn, ...more] = assets;
  return {
    transactions: data?.flatMap((row) => (row && !foreign?.includes(row.refId) ? row : [])) ?? NONE,
    isLoading,
    isFetching,
    isError,
    refetch,
    hasNextPage,
    fetchNextPage: loadMore,
    /** For the history, to show only these. */
    historyParams: {
      categories,
      ...(paidIn &&
        more.length === 0 && { assetName: paidIn.asset, assetClass: paidIn.asset_class }),
    },
  };
}
