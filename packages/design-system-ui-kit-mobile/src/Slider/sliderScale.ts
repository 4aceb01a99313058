import { clamp } from '../primitives/clamp';
import { SNAP_POINT_HIT_SLOP, SNAP_POINT_SIZE } from './constants';

export interface SliderScale {
  min: number;
  max: number;
  step: number;
  trackWidth: number;
}

function decimalPlaces(step: number): number {
  'worklet';
  // Below a millionth, a number writes itself with an exponent.
  const [digits = '', exponent = '0'] = `${step}`.split('e');
  return Math.max(0, (digits.split('.')[1]?.length ?? 0) - Number(exponent));
}

/** The nearest step, which may lie beyond `max` where the steps don't divide the range. */
export function mapXToValue(x: number, { min, max, step, trackWidth }: SliderScale): number {
  'worklet';
  const value = trackWidth === 0 ? min : min + ((max - min) * x) / trackWidth;
  const steps = Math.round((value - min) / step);
  return Number((steps * step + min).toFixed(decimalPlaces(step)));
}

export function mapValueToX(
  value: number,
  { min, max, trackWidth }: Omit<SliderScale, 'step'>,
): number {
  'worklet';
  return min === max ? 0 : clamp(((value - min) / (max - min)) * trackWidth, 0, trackWidth);
}

/** Where a tap at `x` puts the handle: exactly on a snap point that it hits or barely misses. */
export function tappedX(x: number, snapPoints: readonly number[], scale: SliderScale): number {
  'worklet';
  const reach = SNAP_POINT_SIZE / 2 + SNAP_POINT_HIT_SLOP;
  const marks = snapPoints.map((point) => mapValueToX(point, scale));
  return marks.find((mark) => Math.abs(mark - x) <= reach) ?? clamp(x, 0, scale.trackWidth);
}
