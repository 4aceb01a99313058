import { Foundation } from '@frontend/design-system-core';

const [, , BOTTOM_PADDING, TOP_PADDING, SIDE_PADDING] = Foundation.spacing;
const SMALLEST_SCALE = 0.8;

interface Keyboard {
  /** From 0, closed, to 1. */
  progress: number;
  /** Counts upwards, so it is negative while the keyboard is open. */
  height: number;
}

/** The bar rises to sit on the keyboard, and its background widens while its content stays. */
export function getContainerStyle({ progress, height }: Keyboard, distanceFromBottom: number) {
  'worklet';
  return {
    transform: [{ translateY: progress * Math.min(height + distanceFromBottom, 0) }],
    paddingBottom: progress * BOTTOM_PADDING,
    paddingTop: progress * TOP_PADDING,
    paddingHorizontal: progress * SIDE_PADDING,
    marginHorizontal: -progress * SIDE_PADDING,
  };
}

/** For two things in one place, each of which grows as it fades in. */
export function getCrossFadeStyle(presence: number) {
  'worklet';
  return {
    opacity: presence,
    transform: [{ scale: SMALLEST_SCALE + (1 - SMALLEST_SCALE) * presence }],
  };
}
