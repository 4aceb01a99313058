/*
 * Finds the multiples of a round step that lie within a series' bounds.
 */
import type { SeriesBounds } from '../primitives';

const ROUND_STEPS = [1, 2, 2.5, 5, 10];

/** Round values within the bounds, about as many as wanted. */
export function niceTicks({ min, max }: SeriesBounds, count: number): number[] {
  // Equal bounds would make the step below zero-sized and its logarithm infinite.
  if (min === max) return [min];
  const exact = (max - min) / Math.max(1, count);
  const power = 10 ** Math.floor(Math.log10(exact));
  // From 0 to 100 with a count of 4, `exact` is 25 and `power` 10, so 2.5 gives a step of 25. The
  // factor forgives small rounding errors.
  const step = power * (ROUND_STEPS.find((round) => round * power >= exact * 0.999) ?? 10);
  const first = Math.ceil(min / step);
  const last = Math.floor(max / step);
  // Cutting to 12 digits removes floating-point residue, as in 3 * 0.1.
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) =>
    Number(((first + index) * step).toPrecision(12)),
  );
}
