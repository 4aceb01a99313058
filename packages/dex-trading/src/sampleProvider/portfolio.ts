/*
 * Turns sample position records into what a wallet shows: positions, a summary of them and a daily
 * chart of the total. toPosition works out cost and gain in dollars; the position functions
 * convert its result to the quote asset as their last step, while the summary and the chart stay
 * in dollars. The chart reads no records: it is drawn from the fixed portfolio total and the
 * moment of the first purchase.
 */
import { Decimal } from 'decimal.js';
import type {
  DexMoneyValue,
  DexPortfolioPosition,
  DexPositionPerformance,
  DexPricePoint,
  DexTokenPosition,
} from '../contract';
import {
  FIRST_ACQUISITION_S,
  PERFORMANCE_PCT,
  PORTFOLIO_CHART_END_S,
  PORTFOLIO_CHART_POINTS,
  PORTFOLIO_TOTAL_USD,
  type PositionRecord,
  TOKENS_BY_ID,
} from './sampleData';
import { toToken } from './tokens';
import { convertUsdToQuote, roundPercent, roundUsdValue } from './values';

const USUAL_COST = 0.82;
const DAY_S = 86_400;

/** In dollars. */
export function toPosition({ id, symbol, change24hPct, wallet }: PositionRecord) {
  const { quantity, valueUsd: value } = wallet;
  // A known gain gives the cost by division: 460 dollars of LUMO at 27.4 percent cost 460 / 1.274
  // = 361.06750392. A symbol without one is taken to have cost 82 percent of its value. A gain has
  // to stay above -100, where the divisor reaches zero.
  const gain = PERFORMANCE_PCT[symbol];
  const costBasis = roundUsdValue(
    gain === undefined ? Decimal.mul(value, USUAL_COST) : Decimal.div(value, 1 + gain / 100),
  );
  return {
    tokenId: id,
    quantity,
    value,
    costBasis,
    unrealizedPnl: roundUsdValue(Decimal.sub(value, costBasis)),
    averageEntryPrice: quantity > 0 ? roundUsdValue(Decimal.div(costBasis, quantity)) : undefined,
    change24hPct,
  };
}

type Position = ReturnType<typeof toPosition>;

/**
 * Null when nothing was paid, as there is nothing to divide by. A gain of 18 on a cost of 82 gives
 * 21.95.
 */
const toPnlPercentage = (pnl: number, costBasis: number) =>
  costBasis > 0 ? roundPercent(Decimal.div(pnl, costBasis).mul(100)) : null;

/**
 * Without a rate for the quote asset the amounts become null, but the percentage stands, being a
 * ratio of dollars. An empty holding has no averageEntryPrice key at all.
 */
const toPositionPerformance = (
  { costBasis, unrealizedPnl, averageEntryPrice, change24hPct }: Position,
  quoteAsset: string,
): DexPositionPerformance => ({
  costBasis: convertUsdToQuote(costBasis, quoteAsset),
  unrealizedPnl: convertUsdToQuote(unrealizedPnl, quoteAsset),
  unrealizedPnlPercentage: toPnlPercentage(unrealizedPnl, costBasis),
  ...(averageEntryPrice !== undefined && {
    averageEntryPrice: convertUsdToQuote(averageEntryPrice, quoteAsset),
  }),
  change24hPct,
});

function toPortfolioPosition(record: PositionRecord, quoteAsset: string): DexPortfolioPosition {
  const tokenRecord = TOKENS_BY_ID.get(record.id);
  if (!tokenRecord) {
    throw new Error(`Missing DEX token fixture for portfolio position ${record.id}`);
  }
  const position = toPosition(record);
  const { tokenId, blockchain, symbol, name, iconUrl } = toToken(tokenRecord, quoteAsset);
  // allocationPct is a share of PORTFOLIO_TOTAL_USD, not of the records passed in: 460 of 816.7
  // gives 56.32.
  return {
    tokenId,
    blockchain,
    symbol,
    name,
    iconUrl,
    quantity: position.quantity,
    value: convertUsdToQuote(position.value, quoteAsset),
    currency: quoteAsset,
    ...(PORTFOLIO_TOTAL_USD > 0 && {
      allocationPct: roundPercent(Decimal.div(position.value, PORTFOLIO_TOTAL_USD).mul(100)),
    }),
    ...toPositionPerformance(position, quoteAsset),
  };
}

export function getPortfolioPositions(
  records: readonly PositionRecord[],
  quoteAsset: string,
): { total: DexMoneyValue; positions: DexPortfolioPosition[] } {
  // Sorting works on the new array from map, so the caller's records keep their order. A null
  // value sorts as 0.
  const positions = records
    .map((record) => toPortfolioPosition(record, quoteAsset))
    .sort((one, other) => (other.value ?? 0) - (one.value ?? 0));
  // Decimal.sum needs at least one argument; the leading 0 lets an empty list add up to 0.
  const value = Decimal.sum(0, ...positions.map((position) => position.value ?? 0)).toNumber();
  return { total: { value, isApproximate: false }, positions };
}

export function getTokenPosition(
  record: PositionRecord,
  quoteAsset: string,
): Omit<DexTokenPosition, 'asOf'> {
  const position = toPosition(record);
  return {
    tokenId: position.tokenId,
    quoteAsset,
    quantity: position.quantity,
    value: convertUsdToQuote(position.value, quoteAsset),
    currency: quoteAsset,
    ...toPositionPerformance(position, quoteAsset),
  };
}

export function getPortfolioSummaryUsd(records: readonly PositionRecord[]) {
  const positions = records.map(toPosition);
  const sumOf = (field: 'value' | 'costBasis' | 'unrealizedPnl') =>
    roundUsdValue(Decimal.sum(0, ...positions.map((position) => position[field])));
  // The percentage below is taken from these sums, so that a large holding weighs more than a
  // small one.
  const costBasis = sumOf('costBasis');
  const unrealizedPnl = sumOf('unrealizedPnl');
  return {
    total: sumOf('value'),
    costBasis,
    unrealizedPnl,
    unrealizedPnlPercentage: toPnlPercentage(unrealizedPnl, costBasis),
  };
}

/** A point a day, with nothing before the first purchase. */
export function getPortfolioChartPointsUsd(interval: string): DexPricePoint[] {
  const count = PORTFOLIO_CHART_POINTS[interval];
  if (!count) return [];
  const total = PORTFOLIO_TOTAL_USD;
  // The end is a point too, hence count - 1: '1W' has 7 points and starts 6 days back.
  const start = PORTFOLIO_CHART_END_S - (count - 1) * DAY_S;
  const firstCounted = Math.max(start, FIRST_ACQUISITION_S);
  // Days from the first counted point to the end, both included. For 'ALL', 400 points reach back
  // 399 days: the first 189 are 0, and the span is 211.
  const span = Math.max(Math.round((PORTFOLIO_CHART_END_S - firstCounted) / DAY_S) + 1, 1);

  function valueAt(time: number): number {
    if (time < FIRST_ACQUISITION_S) return 0;
    const day = Math.max(Math.round((time - firstCounted) / DAY_S), 0);
    const progress = span <= 1 ? 1 : Math.min(day / (span - 1), 1);
    // The last point is the total itself, without the remainders that the sine and the fractions
    // would leave.
    if (progress >= 1) return total;
    const wave = Math.sin(3 * Math.PI * progress) * total * 0.0035;
    return Math.max(0, 0.965 * total + 0.035 * total * progress + wave);
  }
  return Array.from({ length: count }, (_, index) => {
    const time = start + index * DAY_S;
    return { time, value: roundUsdValue(valueAt(time)) };
  });
}
