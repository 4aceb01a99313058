import type { ChartPoint } from '@frontend/asset-stats';

export interface ChartValues {
  price: number | undefined;
  changeAmount: number | undefined;
  /** As a fraction. */
  percentChanges: number | undefined;
}

export const getChartEdgeValues = (points: readonly ChartPoint[] | undefined) => ({
  first: points?.[0]?.value,
  last: points?.at(-1)?.value,
});

export function getChangeSince(start: number | undefined, price: number | undefined): ChartValues {
  const isKnown = start && price !== undefined;
  return {
    price,
    changeAmount: isKnown ? price - start : undefined,
    percentChanges: isKnown ? (price - start) / start : undefined,
  };
}

/**
 * The day's change is the ticker's own, as in every list; that of other spans is read off the line, and
 * so is the day's where the ticker doesn't tell it.
 */
export function getChartValues(
  points: readonly ChartPoint[] | undefined,
  live: { price?: number; change?: number },
  isDay: boolean,
): ChartValues {
  const { first, last } = getChartEdgeValues(points);
  const price = live.price ?? last;
  const start = isDay && price && live.change !== undefined ? price / (1 + live.change) : first;
  return getChangeSince(start, price);
}
