/*
 * Works out allocations from the portfolio detail as a selection on the shared detail query, so it
 * adds no query of its own. An optional second selection narrows them further for the caller.
 */
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { type AssetAllocation, getAssetAllocations } from '../utils/holdings';
import type { PortfolioDetailAnswer, PortfolioQueryParams } from './portfolioQueryOptions';
import { usePortfolioDetail } from './usePortfolio';

type Allocations = Record<string, AssetAllocation>;

interface AllocationArgs<Selected> {
  params?: PortfolioQueryParams;
  options?: { enabled?: boolean; select?: (allocations: Allocations) => Selected };
}

/** Each asset's share of the portfolio, by its name. */
export function useAssetAllocations<Selected = Allocations>({
  params,
  options: { enabled = true, select } = {},
}: AllocationArgs<Selected> = {}) {
  // The query runs a selection again when its function changes, so a caller's inline select causes
  // a new calculation on each render.
  const selectAllocations = useCallback(
    (answer: PortfolioDetailAnswer) => {
      const detail = selectResult(answer);
      const allocations = detail && getAssetAllocations(detail);
      // The caller's select is skipped when there is no detail, and so never sees undefined.
      return (allocations && select ? select(allocations) : allocations) as Selected | undefined;
    },
    [select],
  );
  return usePortfolioDetail({ params, options: { enabled, select: selectAllocations } });
}
