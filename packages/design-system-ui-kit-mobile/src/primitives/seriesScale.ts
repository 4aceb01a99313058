export interface SeriesBounds {
  min: number;
  max: number;
}

/** The least and the greatest value; both 0 without values. Fit for very long series. */
export function seriesBounds(values: Iterable<number>): SeriesBounds {
  'worklet';
  let min = Number.POSITIVE_INFINITY;
  let max = Number.NEGATIVE_INFINITY;
  for (const value of values) {
    if (value < min) min = value;
    if (value > max) max = value;
  }
  return min <= max ? { min, max } : { min: 0, max: 0 };
}

/** How far a value lies from `min` (0) to `max` (1); the middle for a single or flat value. */
export function fractionOf(value: number, { min, max }: SeriesBounds): number {
  'worklet';
  return max === min ? 0.5 : (value - min) / (max - min);
}

/** The bounds of a series and the fraction of any value within them. */
export function seriesScale(values: Iterable<number>) {
  const bounds = seriesBounds(values);
  return { ...bounds, fraction: (value: number) => fractionOf(value, bounds) };
}
