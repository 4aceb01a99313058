/*
 * Reads a portfolio's summary, chart and positions through `useQuery`, each under a key made from
 * the currency, and for the chart from the interval too, so that another choice gets its own cache
 * entry. The summary and the chart then pass through a view function that settles one status,
 * while the positions are returned as the plain query.
 */
import { useQuery } from '@tanstack/react-query';
import { DEFAULT_STALE_TIME_MS, shouldEnable } from '../contract';
import { dexTradingQueryKeys } from '../queryKeys';
import {
  fetchDexPortfolioChart,
  fetchDexPortfolioPositions,
  fetchDexPortfolioSummary,
} from '../sampleProvider';
import {
  type DexPortfolioChartView,
  type DexPortfolioSummaryView,
  toDexPortfolioChartView,
  toDexPortfolioSummaryView,
} from './portfolioViews';

interface PortfolioArgs {
  /** The currency of the figures. */
  quoteAsset: string;
  enabled?: boolean;
}

export function useDexPortfolioSummary({
  quoteAsset,
  enabled,
}: PortfolioArgs): DexPortfolioSummaryView {
  // The view needs this flag as well as the query: a disabled query without data is not loading,
  // and would otherwise look like one that failed.
  const isEnabled = shouldEnable(enabled);
  const query = useQuery({
    queryKey: dexTradingQueryKeys.portfolioSummary(quoteAsset),
    queryFn: () => fetchDexPortfolioSummary(quoteAsset),
    staleTime: DEFAULT_STALE_TIME_MS,
    enabled: isEnabled,
  });
  return toDexPortfolioSummaryView(isEnabled, quoteAsset, query);
}

export function useDexPortfolioChart({
  quoteAsset,
  interval,
  enabled,
}: PortfolioArgs & { interval: string }): DexPortfolioChartView {
  const isEnabled = shouldEnable(enabled);
  const query = useQuery({
    queryKey: dexTradingQueryKeys.portfolioChart(quoteAsset, interval),
    queryFn: () => fetchDexPortfolioChart(quoteAsset, interval),
    staleTime: DEFAULT_STALE_TIME_MS,
    enabled: isEnabled,
  });
  return toDexPortfolioChartView(isEnabled, { quoteAsset, interval }, query);
}

export const useDexPortfolioPositions = ({ quoteAsset, enabled }: PortfolioArgs) =>
  useQuery({
    queryKey: dexTradingQueryKeys.portfolioPositions(quoteAsset),
    queryFn: () => fetchDexPortfolioPositions(quoteAsset),
    staleTime: DEFAULT_STALE_TIME_MS,
    enabled: shouldEnable(enabled),
  });
