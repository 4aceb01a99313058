import type { DexPortfolioChartView, DexPortfolioSummaryView } from '@frontend/dex-trading';

interface DexPortfolio {
  dexPortfolioSummary: DexPortfolioSummaryView;
  dexPortfolioChart: Pick<DexPortfolioChartView, 'status' | 'hasPoints'>;
  shouldLoadDexChart: boolean;
}

/** Whether figures have to do without the on-chain holdings; a chart that still loads is no reason. */
export function isDexPortfolioDegraded({
  dexPortfolioSummary: summary,
  dexPortfolioChart: chart,
  shouldLoadDexChart,
}: DexPortfolio): boolean {
  if (summary.status === 'failed') return true;
  if (summary.status !== 'ready' || !summary.hasHoldings || !shouldLoadDexChart) return false;
  return chart.status === 'failed' || (chart.status === 'ready' && !chart.hasPoints);
}
