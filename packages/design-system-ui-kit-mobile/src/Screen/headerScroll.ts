import type { ScreenMotionKeyframes } from '../ScreenMotion';

/** The scroll distance, in points, over which a header changes. */
export const SCROLL_POSITION_ANIMATION_THRESHOLD = 16;

const APPEARING: ScreenMotionKeyframes = {
  inputRange: [0, SCROLL_POSITION_ANIMATION_THRESHOLD],
  opacity: [0, 1],
};

/** For the parts of a header that only appear once content lies below it. */
export const useHeaderScrollBehavior = () => ({ keyframes: APPEARING });
