import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { usePaginatedTransactionsV2ListData } from '@frontend/portfolio-sdk';
import type { AssetLike } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';

/** The latest rows of one asset or of all, in the form that `QueryState` takes. */
export function useRecentTransactions(of: AssetLike | undefined, count = 5) {
  const quote = useSelector(quoteSelector);
  const assets = of && [{ asset: of.asset, class: of.asset_class ?? 'currency' }];
  const { data, ...state } = usePaginatedTransactionsV2ListData({
    params: { quote, assets, page_size: count },
    options: { enabled: useSelector(isAuthenticatedSelector) },
  });
  return { ...state, data: data?.flatMap((row) => row ?? []) };
}
