import {
  getPortfolioDetailCacheKeys,
  getPortfolioSummaryCacheKeys,
  getPortfolioTransactionsV2CacheKeys,
  invalidateOperations,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** The portfolio may lag behind an order: by the time its sheet closes, it has caught up. */
export function useInvalidateQueriesOnUnmount({ enabled = true } = {}) {
  const queryClient = useQueryClient();
  const invalidate = useEffectEvent(() => {
    if (!enabled) return;
    void invalidateOperations(queryClient, [
      getPortfolioDetailCacheKeys(),
      getPortfolioSummaryCacheKeys(),
      getPortfolioTransactionsV2CacheKeys(),
    ]);
  });
  useEffect(() => () => invalidate(), []);
}
