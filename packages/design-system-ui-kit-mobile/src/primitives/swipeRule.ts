import type { HorizontalDragEvent } from './useHorizontalDrag';

export interface SwipeRule {
  /** The share of the travel from which any release confirms. */
  threshold: number;
  /** A shorter swipe confirms if it is this fast (points a second) and has covered this share. */
  fling: { velocity: number; share: number };
}

export function completesSwipe(
  { offset, maxOffset, velocity }: HorizontalDragEvent,
  { threshold, fling }: SwipeRule,
): boolean {
  'worklet';
  // Every share of an unmeasured track is 0, which a thumb at rest has already reached.
  if (maxOffset <= 0) return false;
  if (offset >= maxOffset * threshold) return true;
  return velocity >= fling.velocity && offset >= maxOffset * fling.share;
}
