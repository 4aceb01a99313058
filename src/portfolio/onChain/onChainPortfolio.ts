/*
 * Turns the raw query results for on-chain holdings into states that the rest of the portfolio can
 * branch on, and judges from them whether the holdings are known as a whole. Both conversions test
 * in the same order: switched off, loading, no answer, ready. The functions are pure, so the hooks
 * supply the queries and tests can supply plain objects.
 */
import type { OnChainSummary } from '@frontend/zweb-internal-handlers';

interface Query<Answer> {
  data?: Answer;
  isLoading: boolean;
}

type Unready = 'disabled' | 'loading' | 'failed';

/** What the customer holds in a wallet of their own. */
export type DexPortfolioSummary =
  | { status: Unready; hasHoldings: false }
  | {
      /**
       * The figures exist only in this variant, so the status has to be checked before they can be
       * read.
       */
      status: 'ready';
      hasHoldings: boolean;
      totalValue: number;
      costBasis: number;
      unrealizedPnl: number;
    };

export interface DexPortfolioChart {
  status: Unready | 'ready';
  /** Empty unless the chart is ready. */
  points: readonly unknown[];
}

export function toDexPortfolioSummary(
  enabled: boolean,
  query: Query<OnChainSummary>,
): DexPortfolioSummary {
  if (!enabled) return { status: 'disabled', hasHoldings: false };
  if (query.isLoading) return { status: 'loading', hasHoldings: false };
  const answer = query.data;
  if (!answer) return { status: 'failed', hasHoldings: false };
  // Data decides, not an error flag, so an earlier answer that outlives a failed refresh still
  // counts as ready. A total of zero is ready too, but without holdings.
  return {
    status: 'ready',
    hasHoldings: answer.total.value > 0,
    totalValue: answer.total.value,
    costBasis: answer.costBasis.value,
    unrealizedPnl: answer.unrealizedPnl.value,
  };
}

export function toDexPortfolioChart(
  enabled: boolean,
  query: Query<{ points: unknown[] }>,
): DexPortfolioChart {
  if (!enabled) return { status: 'disabled', points: [] };
  if (query.isLoading) return { status: 'loading', points: [] };
  const answer = query.data;
  // An answer without points is ready, not failed; isDexPortfolioDegraded tells the two apart from
  // a drawn chart.
  return { status: answer ? 'ready' : 'failed', points: answer?.points ?? [] };
}

interface DexPortfolio {
  dexPortfolioSummary: DexPortfolioSummary;
  dexPortfolioChart: DexPortfolioChart;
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
  // Holdings without a single point contradict each other, so an empty chart counts like a failed
  // one here.
  return chart.status === 'failed' || (chart.status === 'ready' && chart.points.length === 0);
}
