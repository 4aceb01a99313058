import type { HistoricalBalances } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { AccountPnlType, AssetCategory } from '../utils/assetCategories';

export interface HistoricalBalanceDataPoint {
  /** In seconds since the epoch. */
  time: number;
  /** Null where nothing is known of that moment. */
  value: number | null;
}

type Amounts = readonly (string | null)[];

/** An account has nothing before its first known balance; later gaps stay gaps. */
export function replaceStartNullBalanceValues(values: Amounts): (string | null)[] {
  const firstKnown = values.findIndex((value) => value !== null);
  const end = firstKnown === -1 ? values.length : firstKnown;
  return values.map((value, index) => (index < end ? '0' : value));
}

export const mapDatesToValues =
  (values: Amounts) =>
  (date: number | string, index: number): HistoricalBalanceDataPoint => {
    const value = values[index] ?? null;
    return { time: Number(date), value: value === null ? null : Number(value) };
  };

/** Adds series date by date; a date that no series knows stays unknown. */
function addSeries(series: readonly Amounts[], length: number): (string | null)[] {
  return Array.from({ length }, (_unused, index) => {
    const known = series.flatMap((values) => values[index] ?? []);
    return known.length > 0 ? Decimal.sum(...known).toFixed() : null;
  });
}

const toPoints = (dates: readonly number[], series: readonly Amounts[]) =>
  dates.map(mapDatesToValues(replaceStartNullBalanceValues(addSeries(series, dates.length))));

/** The answer can tell a profit both as a category and as a type of profit; it counts once. */
export const toValuePoints = ({ dates, categories, pnl_types }: HistoricalBalances) =>
  toPoints(dates, Object.values({ ...categories, ...pnl_types }));

export const toPnlPoints = ({ dates, pnl_types }: HistoricalBalances) =>
  toPoints(dates, Object.values(pnl_types));

/** The history ends now, and what the account is worth now is known better than by its last point. */
export function combineHistoricalChartDataWithCurrentValue(
  points: readonly HistoricalBalanceDataPoint[],
  currentValue: number | null | undefined,
): HistoricalBalanceDataPoint[] {
  const last = points.at(-1);
  if (!last || currentValue === null || currentValue === undefined) return [...points];
  return [...points.slice(0, -1), { time: last.time, value: currentValue }];
}

export interface HistoricalBalancesChartData {
  /** Begins no earlier than the account does. */
  chartData: HistoricalBalanceDataPoint[];
  firstNonZeroDataPoint?: HistoricalBalanceDataPoint;
  /** The currency of the values. */
  quote: string;
  /** What had come into the account by each date of the answer, less what had left it. */
  transfers: HistoricalBalanceDataPoint[];
  /** What the account was worth where the answer begins: 0 where it had nothing yet. */
  startValue: number;
}

interface HistoricalBalancesInput {
  historicalBalances: HistoricalBalances;
  assetCategories: readonly AssetCategory[];
  pnlTypes: readonly AccountPnlType[];
  currentBalance: number | null | undefined;
  quote: string;
}

/** The history that was read before, up to what the account is worth by now. */
export function endWith(
  history: HistoricalBalancesChartData,
  currentBalance: number | null | undefined,
): HistoricalBalancesChartData {
  const chartData = combineHistoricalChartDataWithCurrentValue(history.chartData, currentBalance);
  return { ...history, chartData, firstNonZeroDataPoint: chartData.find(({ value }) => value) };
}

const pick = (series: Record<string, Amounts>, names: readonly string[]) =>
  Object.fromEntries(Object.entries(series).filter(([name]) => names.includes(name)));

export function parseHistoricalBalancesData({
  historicalBalances: { dates, categories, pnl_types, transfers = [] },
  assetCategories,
  pnlTypes,
  currentBalance,
  quote,
}: HistoricalBalancesInput): HistoricalBalancesChartData {
  const points = toPoints(
    dates,
    Object.values({ ...pick(categories, assetCategories), ...pick(pnl_types, pnlTypes) }),
  );
  const isYounger = transfers[0] === null;
  const opened = isYounger
    ? Math.max(
        0,
        transfers.findIndex((value) => value !== null),
      )
    : 0;
  const chartData = combineHistoricalChartDataWithCurrentValue(
    points.slice(opened),
    currentBalance,
  );
  return {
    chartData,
    firstNonZeroDataPoint: chartData.find(({ value }) => value),
    quote,
    transfers: transfers.length > 0 ? toPoints(dates, [transfers]) : [],
    startValue: points[0]?.value ?? 0,
  };
}

export interface BalanceReturn {
  /** In the currency of the history. */
  amount: number;
  /** As a fraction of the most money that was in the account; nothing where none was. */
  fraction?: number;
}

/**
 * What was gained or lost since the history begins: money that came in or went out is neither.
 * It ends now, or at the time of a point in between.
 */
export function getBalanceReturn(
  { transfers, startValue }: Pick<HistoricalBalancesChartData, 'transfers' | 'startValue'>,
  value: Decimal.Value,
  time = Number.POSITIVE_INFINITY,
): BalanceReturn {
  const [before = 0, ...later] = transfers.flatMap((point) =>
    point.time <= time ? (point.value ?? []) : [],
  );
  const amount = Decimal.sub(value, startValue).minus(Decimal.sub(later.at(-1) ?? before, before));
  const capital = Decimal.max(before, ...later)
    .minus(before)
    .plus(startValue);
  return {
    amount: amount.toNumber(),
    fraction: capital.gt(0) ? amount.div(capital).toNumber() : undefined,
  };
}
