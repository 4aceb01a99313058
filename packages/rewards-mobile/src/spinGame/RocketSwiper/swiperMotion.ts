import { interpolate } from 'react-native-reanimated';
import { BUTTON_SIZE, MAX_DRAG_DISTANCE } from './sizes';

/** How far the handle is from its rest, with its centre under the finger. */
export function getTravel(touchY: number, startY: number): number {
  'worklet';
  return Math.min(Math.max(touchY - startY - BUTTON_SIZE / 2, 0), MAX_DRAG_DISTANCE);
}

/** The light behind the handle: as high as the handle at rest, and as the track at the bottom. */
export function getTrailHeight(dragProgress: number): number {
  'worklet';
  return interpolate(dragProgress, [-0.1, 0.00001, 1], [0, BUTTON_SIZE, 192], 'clamp');
}

/** Up and down by 4 points. */
export function getHoverOffset(sinProgress: number): number {
  'worklet';
  return 4 - 8 * sinProgress;
}
