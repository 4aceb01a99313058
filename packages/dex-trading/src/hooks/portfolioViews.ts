/*
 * Turns the state of a query into a flat view of the portfolio summary or chart. Both converters
 * decide in the same order: disabled first, then loading, then whether the answer can be used. A
 * disabled view therefore ignores data that is still cached, and unusable data ends as failed. The
 * status and its flags are set together over an all-false base, so they can't contradict each
 * other.
 */
import type {
  DexMoneyValue,
  DexPortfolioChart,
  DexPortfolioSummary,
  DexPricePoint,
} from '../contract';

interface Query<Answer> {
  data?: Answer;
  isLoading: boolean;
}

/**
 * One shared array keeps its reference between calls, so a memoised chart doesn't see a new list
 * whenever there are no points.
 */
const NO_POINTS: readonly DexPricePoint[] = [];

/**
 * Ties each flag to the status in the type: for 'loading', isLoading is the literal true and the
 * other two are false. Checking a flag narrows the union as well as checking the status does.
 */
type Flags<Status> = {
  isLoading: Status extends 'loading' ? true : false;
  isReady: Status extends 'ready' ? true : false;
  hasError: Status extends 'failed' ? true : false;
};

interface UnreadySummary<Status> extends Flags<Status> {
  status: Status;
  quoteAsset: string;
  asOf?: string;
  hasHoldings: false;
}

interface ReadySummary extends Flags<'ready'> {
  status: 'ready';
  quoteAsset: string;
  asOf: string;
  totalValue: number;
  costBasis: number;
  unrealizedPnl: number;
  /**
   * May be null even when ready, since only the three amounts are checked.
   */
  unrealizedPnlPercentage: number | null;
  hasHoldings: boolean;
}

/** What the customer's wallet holds. */
export type DexPortfolioSummaryView =
  UnreadySummary<'disabled'> | UnreadySummary<'loading'> | UnreadySummary<'failed'> | ReadySummary;

export interface DexPortfolioChartView {
  status: 'disabled' | 'loading' | 'ready' | 'failed';
  quoteAsset: string;
  interval: string;
  asOf?: string;
  data?: DexPortfolioChart;
  points: readonly DexPricePoint[];
  hasPoints: boolean;
  isLoading: boolean;
  isReady: boolean;
  hasError: boolean;
}

const IDLE = { isLoading: false, isReady: false, hasError: false } as const;

/**
 * Null, NaN and infinite values become undefined, but 0 stays 0, so results have to be compared
 * with undefined and not tested for truth.
 */
const getAmount = (money: DexMoneyValue | undefined) =>
  typeof money?.value === 'number' && Number.isFinite(money.value) ? money.value : undefined;

export function toDexPortfolioSummaryView(
  enabled: boolean,
  asked: string,
  { data, isLoading }: Query<DexPortfolioSummary>,
): DexPortfolioSummaryView {
  if (!enabled) return { ...IDLE, status: 'disabled', quoteAsset: asked, hasHoldings: false };
  const shared = { asOf: data?.asOf, quoteAsset: data?.quoteAsset ?? asked };
  if (isLoading) {
    return { ...IDLE, ...shared, status: 'loading', hasHoldings: false, isLoading: true };
  }
  const totalValue = getAmount(data?.total);
  const costBasis = getAmount(data?.costBasis);
  const unrealizedPnl = getAmount(data?.unrealizedPnl);
  // One unusable amount fails the whole summary. Amounts of 0, 0 and 0 are usable and give a ready
  // view without holdings.
  if (!data || totalValue === undefined || costBasis === undefined || unrealizedPnl === undefined) {
    return { ...IDLE, ...shared, status: 'failed', hasHoldings: false, hasError: true };
  }
  return {
    ...IDLE,
    status: 'ready',
    asOf: data.asOf,
    quoteAsset: data.quoteAsset,
    totalValue,
    costBasis,
    unrealizedPnl,
    unrealizedPnlPercentage: data.unrealizedPnlPercentage,
    hasHoldings: totalValue > 0,
    isReady: true,
  };
}

export function toDexPortfolioChartView(
  enabled: boolean,
  asked: { quoteAsset: string; interval: string },
  { data, isLoading }: Query<DexPortfolioChart>,
): DexPortfolioChartView {
  const nothing = { ...IDLE, points: NO_POINTS, hasPoints: false };
  if (!enabled) return { ...nothing, ...asked, status: 'disabled' };
  const quoteAsset = data?.quoteAsset ?? asked.quoteAsset;
  const interval = data?.interval ?? asked.interval;
  // Looks at the raw answer, before the fallback below hides a null: null points end as failed,
  // while an empty list is ready with hasPoints false.
  const isList = Array.isArray(data?.points);
  const points = data?.points ?? NO_POINTS;
  const drawn = { data, asOf: data?.asOf, points, hasPoints: points.length > 0 };
  if (isLoading) {
    // Unlike the summary, a loading chart keeps the points it already has.
    return { ...IDLE, ...drawn, quoteAsset, interval, status: 'loading', isLoading: true };
  }
  if (isList) return { ...IDLE, ...drawn, quoteAsset, interval, status: 'ready', isReady: true };
  return { ...nothing, quoteAsset, interval, status: 'failed', hasError: true };
}
