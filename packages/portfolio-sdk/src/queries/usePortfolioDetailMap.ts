import { useQueryResultOptimized } from '@frontend/hooks';
import { type PortfolioDetailAsset, selectResult } from '@frontend/zweb-internal-handlers';
import type { PortfolioDetailAnswer } from './portfolioQueryOptions';
import { usePortfolioDetail } from './usePortfolio';

export interface PortfolioDetailMap {
  portfolioDetailMap?: Record<string, PortfolioDetailAsset>;
  portfolioDetailMapQuote?: string;
}

const NOT_LOADED: PortfolioDetailMap = {};

/** Of two entries for one asset the later counts, and a coin before a share of the same code. */
function selectDetailMap(answer: PortfolioDetailAnswer): PortfolioDetailMap {
  const { assets, currency } = selectResult(answer);
  const isCoin = (entry: PortfolioDetailAsset) => (entry.class ?? 'currency') === 'currency';
  return {
    portfolioDetailMap:
      assets &&
      Object.fromEntries(
        [...assets.filter((entry) => !isCoin(entry)), ...assets.filter(isCoin)].map((entry) => [
          entry.asset,
          entry,
        ]),
      ),
    portfolioDetailMapQuote: currency,
  };
}

/** The customer's holdings by asset name, for lists that read many of them. */
export function usePortfolioDetailMap({ enabled = true }: { enabled?: boolean } = {}) {
  // The query cache keeps what it selected while a new answer brings the same.
  const result = usePortfolioDetail({ options: { enabled, select: selectDetailMap } });
  return useQueryResultOptimized(result, result.data ?? NOT_LOADED);
}
