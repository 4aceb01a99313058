import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { usePaginatedTransactionsV2ListData } from '@frontend/portfolio-sdk';
import type { AssetLike } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import { DEFAULT_CATEGORIES } from '../filters/categories';
import { isHistoryDenied } from '../list/useIsCreditLineUser';

/** The latest of the rows that the history has, of one asset or of all, as `QueryState` takes them. */
export function useRecentTransactions(of: AssetLike | undefined, count = 5) {
  const quote = useSelector(quoteSelector);
  const assets = of && [{ asset: of.asset, class: of.asset_class ?? 'currency' }];
  const { data, ...state } = usePaginatedTransactionsV2ListData({
    params: { quote, assets, categories: DEFAULT_CATEGORIES, page_size: count },
    options: { enabled: useSelector(isAuthenticatedSelector) },
  });
  return {
    ...state,
    data: data?.flatMap((row) => row ?? []),
    /** For good, so asking again is no use. */
    isDenied: isHistoryDenied(state.error),
  };
}
