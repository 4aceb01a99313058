import { fractionOf, type SeriesBounds } from '../primitives';

/** From a value to its place in the drawing, in points. */
export type ChartScale = (value: number) => number;

/** The least value stands at `from`, the greatest at `to`; a flat series in the middle. */
export const chartScale =
  (bounds: SeriesBounds, from: number, to: number): ChartScale =>
  (value) =>
    from + fractionOf(value, bounds) * (to - from);
