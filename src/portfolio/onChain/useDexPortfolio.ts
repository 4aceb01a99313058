/*
 * Fetches the summary and the chart of on-chain holdings through React Query and hands the results
 * to the pure conversions. Components that ask for the same currency, and for the chart the same
 * interval, share one cached answer. The hooks for the customer's own portfolio take the currency
 * from the store and fetch only when the customer is signed in and the feature is enabled.
 */
import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  getV1ConsumerDexPortfolioChart,
  getV1ConsumerDexPortfolioSummary,
} from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { useIsDexEnabled } from '../../trade/context/useDexEnabledState';
import {
  type DexPortfolioChart,
  type DexPortfolioSummary,
  isDexPortfolioDegraded,
  toDexPortfolioChart,
  toDexPortfolioSummary,
} from './onChainPortfolio';

/**
 * For five minutes an answer counts as fresh, and a component that mounts meanwhile reuses it
 * without a request.
 */
const STALE_TIME_MS = 300_000;

/**
 * The summary and chart keys are prefixes: the hooks append the currency, and the chart its
 * interval. React Query matches by prefix, so one of these can address the entries of every
 * currency at once.
 */
export const dexTradingQueryKeys = {
  portfolioPositionsAll: ['dex-trading', 'portfolio-positions'],
  portfolioSummaryAll: ['dex-trading', 'portfolio-summary'],
  portfolioChartAll: ['dex-trading', 'portfolio-chart'],
} as const;

interface PortfolioArgs {
  quoteAsset: string;
  enabled?: boolean;
}

export function useDexPortfolioSummary({
  quoteAsset,
  enabled = true,
}: PortfolioArgs): DexPortfolioSummary {
  const query = useQuery({
    queryKey: [...dexTradingQueryKeys.portfolioSummaryAll, quoteAsset],
    queryFn: async () =>
      (await getV1ConsumerDexPortfolioSummary({ query: { quoteCurrency: quoteAsset } })).data,
    staleTime: STALE_TIME_MS,
    enabled,
  });
  // The flag goes along because a query that is switched off may still hold cached data, or have
  // none and look like a failure.
  return toDexPortfolioSummary(enabled, query);
}

export function useDexPortfolioChart({
  quoteAsset,
  interval,
  enabled = true,
}: PortfolioArgs & { interval: string }): DexPortfolioChart {
  const query = useQuery({
    queryKey: [...dexTradingQueryKeys.portfolioChartAll, quoteAsset, interval],
    queryFn: async () =>
      (await getV1ConsumerDexPortfolioChart({ query: { quoteCurrency: quoteAsset, interval } }))
        .data,
    staleTime: STALE_TIME_MS,
    enabled,
  });
  return toDexPortfolioChart(enabled, query);
}

function useHasDexPortfolio(): boolean {
  // Read on a line of its own: behind the && below, the hook would be skipped for signed-out
  // customers and the order of hooks would change.
  const isDexEnabled = useIsDexEnabled();
  return useSelector(isAuthenticatedSelector) && isDexEnabled;
}

/** The signed-in customer's on-chain holdings, in their currency. */
export const useOwnDexPortfolioSummary = () =>
  useDexPortfolioSummary({ quoteAsset: useSelector(quoteSelector), enabled: useHasDexPortfolio() });

/**
 * With the feature off or nobody signed in, both states are disabled and the result is false.
 */
export function useIsDexPortfolioDegraded(): boolean {
  const enabled = useHasDexPortfolio();
  const quoteAsset = useSelector(quoteSelector);
  const dexPortfolioSummary = useOwnDexPortfolioSummary();
  const dexPortfolioChart = useDexPortfolioChart({ quoteAsset, interval: 'ALL', enabled });
  return isDexPortfolioDegraded({
    dexPortfolioSummary,
    dexPortfolioChart,
    shouldLoadDexChart: enabled,
  });
}
