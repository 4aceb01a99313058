import { HistoricalTimescale } from './timescales';

export type ChartIntervalName =
  '1H' | '4H' | '12H' | '24H' | '1W' | '1M' | '3M' | '6M' | '1Y' | '5Y' | 'ALL';

interface ChartInterval {
  /** Ends the keys of the interval's texts. */
  name: ChartIntervalName;
  /** `interval` is the length of a candle in a price history of this range, in minutes. */
  options: { interval: number };
  /** What analytics call the interval; one without it is not tracked. */
  trackedRange?: string;
  /** The history that a balance chart shows for it, where there is one. */
  timescale?: HistoricalTimescale;
}

const HOUR_MINUTES = 60;
const DAY_MINUTES = 24 * HOUR_MINUTES;

const DAY: ChartInterval = {
  name: '24H',
  options: { interval: 15 },
  trackedRange: '24 Hours',
  timescale: HistoricalTimescale.Day,
};

export const CHART_INTERVALS = {
  '1H': { name: '1H', options: { interval: 1 } },
  '4H': { name: '4H', options: { interval: 5 } },
  '12H': { name: '12H', options: { interval: 5 } },
  '24H': DAY,
  '24H.ROLLING': DAY,
  '1W': {
    name: '1W',
    options: { interval: HOUR_MINUTES },
    trackedRange: '1 Week',
    timescale: HistoricalTimescale.Week,
  },
  '1M': {
    name: '1M',
    options: { interval: 4 * HOUR_MINUTES },
    trackedRange: '1 Month',
    timescale: HistoricalTimescale.Month,
  },
  '3M': {
    name: '3M',
    options: { interval: DAY_MINUTES },
    trackedRange: '3 Months',
    timescale: HistoricalTimescale.ThreeMonths,
  },
  '6M': {
    name: '6M',
    options: { interval: DAY_MINUTES },
    trackedRange: '6 Months',
    timescale: HistoricalTimescale.SixMonths,
  },
  '1Y': {
    name: '1Y',
    options: { interval: DAY_MINUTES },
    trackedRange: '1 Year',
    timescale: HistoricalTimescale.Year,
  },
  '5Y': { name: '5Y', options: { interval: 7 * DAY_MINUTES } },
  ALL: {
    name: 'ALL',
    options: { interval: 15 * DAY_MINUTES },
    trackedRange: 'All',
    timescale: HistoricalTimescale.All,
  },
} as const satisfies Record<string, ChartInterval>;

export type ChartIntervalKey = keyof typeof CHART_INTERVALS;

/** Nothing for a key that no chart knows. */
export const getChartInterval = (key: string): ChartInterval | undefined =>
  Object.hasOwn(CHART_INTERVALS, key) ? CHART_INTERVALS[key as ChartIntervalKey] : undefined;
