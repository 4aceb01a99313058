import { Easing } from 'react-native-reanimated';

export const HEIGHT_EASING = Easing.bezier(0.32, 0.72, 0, 1);
export const CONTENT_EASING = Easing.bezier(0.25, 1, 0.5, 1);
export const OPACITY_SPRING_CONFIG = {
  damping: 28,
  stiffness: 300,
  mass: 0.8,
  overshootClamping: true,
};
export const SPRING_CONFIG = { mass: 0.8, damping: 80, stiffness: 200, overshootClamping: false };
export const MIN_DURATION = 100;
export const MAX_DURATION = 320;

const POINTS_PER_SECOND = 500;

/** For how long the sheet grows or shrinks. The first height is reached at once, nearly. */
export function getHeightDuration(previous: number, next: number): number {
  if (previous === 0) return MIN_DURATION;
  const duration = (Math.abs(next - previous) / POINTS_PER_SECOND) * 1000;
  return Math.min(Math.max(duration, MIN_DURATION), MAX_DURATION);
}
