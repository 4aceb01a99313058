import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type TransactionListItem,
  useInfiniteScrollTransactionsV2ListData,
} from '@frontend/portfolio-sdk';
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import { useEarnAsset } from '../useEarnAsset';

const PAGE_SIZE = 20;
const NONE: readonly TransactionListItem[] = [];

const categories = ['earn_rewards'] as const;

/** For the history, to show only what an asset has been paid. */
export const getPayoutHistoryParams = ({ asset, asset_class }: AssetReference) => ({
  assetName: asset,
  assetClass: asset_class,
  categories,
});

/** What an asset has been paid, the latest first. */
export function useAssetRewardTransactions(asset: string) {
  const { asset_class } = useEarnAsset(asset);
  const quote = useSelector(quoteSelector) || 'USD';
  const { data, isLoading, isFetching, isError, refetch, hasNextPage, loadMore } =
    useInfiniteScrollTransactionsV2ListData(
      {
        params: {
          page_size: PAGE_SIZE,
          quote,
          categories,
          assets: [{ asset, class: asset_class }],
        },
      },
      useSelector(isAuthenticatedSelector),
    );
  return {
    transactions: data?.flatMap((row) => row ?? []) ?? NONE,
    isLoading,
    isFetching,
    isError,
    refetch,
    hasNextPage,
    fetchNextPage: loadMore,
  };
}
