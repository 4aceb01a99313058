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
  chartData: HistoricalBalanceDataPoint[];
  /** What a change over the whole chart is measured from. */
  firstNonZeroDataPoint?: HistoricalBalanceDataPoint;
  /** The currency of the values. */
  quote: string;
}

interface HistoricalBalancesInput {
  historicalBalances: HistoricalBalances;
  assetCategories: readonly AssetCategory[];
  pnlTypes: readonly AccountPnlType[];
  currentBalance: number | null | undefined;
  quote: string;
}

const pick = (series: Record<string, Amounts>, names: readonly string[]) =>
  Object.fromEntries(Object.entries(series).filter(([name]) => names.includes(name)));

export function parseHistoricalBalancesData({
  historicalBalances: { dates, categories, pnl_types },
  assetCategories,
  pnlTypes,
  currentBalance,
  quote,
}: HistoricalBalancesInput): HistoricalBalancesChartData {
  const points = toPoints(
    dates,
    Object.values({ ...pick(categories, assetCategories), ...pick(pnl_types, pnlTypes) }),
  );
  const chartData = combineHistoricalChartDataWithCurrentValue(points, currentBalance);
  return { chartData, firstNonZeroDataPoint: chartData.find(({ value }) => value), quote };
}
