/*
 * Gives the portfolio its refresh action, which invalidates a fixed list of query key prefixes
 * covering holdings, summaries, on-chain data, transactions and balance history. A query that
 * isn't under one of these prefixes is left as it is by a pull, so a new one has to be added to
 * the list.
 */
import { invalidateQueries } from '@frontend/app-core';
import { dexTradingQueryKeys } from '@frontend/dex-trading';
import {
  getHistoricalAccountBalancesCacheKeys,
  getPortfolioDetailCacheKeys,
  getPortfolioSummaryCacheKeys,
  getPortfolioTransactionsV2CacheKeys,
} from '@frontend/portfolio-sdk';
import { operationKeyPrefix } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';

/** All that a pull on the portfolio asks for anew, in every currency and for every account. */
const REFRESHED = [
  operationKeyPrefix(getPortfolioDetailCacheKeys()),
  operationKeyPrefix(getPortfolioSummaryCacheKeys()),
  dexTradingQueryKeys.portfolioPositionsAll,
  dexTradingQueryKeys.portfolioSummaryAll,
  dexTradingQueryKeys.portfolioChartAll,
  operationKeyPrefix(getPortfolioTransactionsV2CacheKeys()),
  operationKeyPrefix(getHistoricalAccountBalancesCacheKeys()),
];

export function useRefreshPortfolioData() {
  const queryClient = useQueryClient();
  // Hands back what invalidateQueries returns, so the caller can wait for it.
  return { onRefresh: () => invalidateQueries({ queryClient, invalidates: REFRESHED }) };
}
