import type { ChartPoint } from '@frontend/asset-stats';
import { isValid } from 'date-fns';

/** From this on a time is in milliseconds: as seconds it would be some 30,000 years ahead. */
const FIRST_MILLISECONDS = 1_000_000_000_000;

interface ReceivedPoint {
  time: unknown;
  value: unknown;
}

export interface PricePoint {
  /** In milliseconds. */
  time: number;
  value: number;
}

function parseTime(time: unknown): number {
  const number = Number(time);
  if (!Number.isFinite(number)) return Date.parse(String(time));
  return Math.abs(number) >= FIRST_MILLISECONDS ? number : number * 1000;
}

/** What is no price at no time is left out. */
export const parsePriceHistoryPoints = (
  points: readonly ReceivedPoint[] | undefined,
): PricePoint[] =>
  (points ?? [])
    .map(({ time, value }) => ({ time: parseTime(time), value: Number(value) }))
    .filter(({ time, value }) => isValid(time) && Number.isFinite(value) && value >= 0);

/** Of equal ones, the first. */
export const findHighest = (points: readonly PricePoint[]): PricePoint | undefined =>
  points.reduce<PricePoint | undefined>(
    (highest, point) => (highest && highest.value >= point.value ? highest : point),
    undefined,
  );

export const toScrubberChartData = (points: readonly ChartPoint[] | undefined): ChartPoint[] => [
  ...(points ?? []),
];

export function getRangeFromChartData(points: readonly { value: number }[], fallback: number) {
  const values = points.map(({ value }) => value);
  const [open, close] = [values[0], values.at(-1)];
  if (open === undefined || close === undefined) {
    return { low: fallback, high: fallback, open: fallback, close: fallback };
  }
  return { low: Math.min(...values), high: Math.max(...values), open, close };
}
