import { interpolate } from 'react-native-reanimated';
import type { PriceScale } from '../line/priceScale';

type Plot = Pick<PriceScale, 'height' | 'allowedOvershoot'>;

/** While the keypad shows, the chart gives way in the direction in which the line has left it. */
export function keyboardOffsetAt(y: number, { height, allowedOvershoot }: Plot): number {
  'worklet';
  const depth = allowedOvershoot.value;
  const most = (height * 0.5) / allowedOvershoot.factor;
  return interpolate(y, [-depth, 0, height, height + depth], [-most, 0, 0, most]);
}

/** From the middle: the history shrinks towards the edge opposite the line. */
export function pivotAt(y: number, { height, allowedOvershoot }: Plot): number {
  'worklet';
  const depth = allowedOvershoot.value;
  const half = height / 2;
  return interpolate(
    y,
    [-depth, -1, 0, height, height + 1, height + depth],
    [half, half, 0, 0, -half, -half],
  );
}
