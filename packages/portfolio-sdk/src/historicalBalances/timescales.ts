const DAY_MS = 86_400_000;

export const HistoricalTimescale = {
  Day: '24H',
  Week: '1W',
  Month: '1M',
  ThreeMonths: '3M',
  SixMonths: '6M',
  Year: '1Y',
  All: 'ALL',
} as const;

export type HistoricalTimescale = (typeof HistoricalTimescale)[keyof typeof HistoricalTimescale];
export type FixedHistoricalTimescale = Exclude<HistoricalTimescale, 'ALL'>;

const LENGTHS_MS: Record<FixedHistoricalTimescale, number> = {
  '24H': DAY_MS,
  '1W': 7 * DAY_MS,
  '1M': 30 * DAY_MS,
  '3M': 91 * DAY_MS,
  '6M': 182 * DAY_MS,
  '1Y': 365 * DAY_MS,
};

/** In milliseconds, as the end time is; without one, the range ends now. */
export const getStartTimestampForFixedRangeHistoricalTimescale = (
  timescale: FixedHistoricalTimescale,
  endTime: number = Date.now(),
): number => endTime - LENGTHS_MS[timescale];

/** A time in milliseconds as the history's request takes it; no time asks for the whole history. */
export const toStartDate = (time: number | undefined): string | null =>
  time === undefined ? null : String(time / 1000);

export const getStartDateForHistoricalTimescale = (
  timescale: HistoricalTimescale,
  endTime?: number,
): string | null =>
  toStartDate(
    timescale === HistoricalTimescale.All
      ? undefined
      : getStartTimestampForFixedRangeHistoricalTimescale(timescale, endTime),
  );
