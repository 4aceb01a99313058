import {
  getPortfolioDetailCacheKeys,
  getPortfolioSummaryCacheKeys,
  invalidateOperations,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

/** Whoever leaves the success screen finds balances that are up to date. */
export function useQueryInvalidationAfterSuccess(): void {
  const queryClient = useQueryClient();
  useEffect(
    () => () => {
      const keys = [getPortfolioDetailCacheKeys(), getPortfolioSummaryCacheKeys()];
      void invalidateOperations(queryClient, keys);
    },
    [queryClient],
  );
}
