import type { ViewProps } from 'react-native';
import { clamp } from './clamp';
import type { SeriesBounds } from './seriesScale';

/** How much of a range a value fills, from 0 to 1. An empty range, or no number, fills nothing. */
export const filledShare = (value: number, { min, max }: SeriesBounds): number =>
  max > min ? clamp((value - min) / (max - min), 0, 1) || 0 : 0;

/** Tells screen readers where a value stands: in per cent, since phones take whole numbers only. */
export const rangeProps = (value: number, bounds: SeriesBounds): ViewProps => ({
  'aria-valuemin': 0,
  'aria-valuemax': 100,
  'aria-valuenow': Math.round(100 * filledShare(value, bounds)),
});
