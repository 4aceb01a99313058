/*
 * Asks for one page of an asset's transactions in the customer's quote currency, and holds the
 * request back until they are signed in.
 */
import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { usePaginatedTransactionsV2ListData } from '@frontend/portfolio-sdk';
import type { AssetLike } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';

/** The latest rows of one asset, in the form that `QueryState` takes. */
export function useRecentTransactions({ asset, asset_class = 'currency' }: AssetLike, count = 5) {
  const quote = useSelector(quoteSelector);
  const { data, ...state } = usePaginatedTransactionsV2ListData({
    params: { quote, assets: [{ asset, class: asset_class }], page_size: count },
    options: { enabled: useSelector(isAuthenticatedSelector) },
  });
  // Gaps are dropped, so [a, undefined, b] becomes [a, b] and may be shorter than `count`. Data
  // that is not there yet stays undefined, which keeps loading apart from an empty list.
  return { ...state, data: data?.flatMap((row) => row ?? []) };
}
