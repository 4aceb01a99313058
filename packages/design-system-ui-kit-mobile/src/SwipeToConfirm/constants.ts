/** Of the fades, in milliseconds. */
export const DURATION = 200;
/**
 * In points: the height of the track, and also its width once it has closed around the spinner.
 */
export const SIZE = 56;
export const HANDLE_INSET = 4;
export const SWIPE_CONTAINER_WIDTH = '100%';
export const SWIPE_CONTAINER_MAX_WIDTH = 480;

export const SWIPE_RULE = { threshold: 0.8, fling: { velocity: 1000, share: 0.6 } };
export const SPRING = { damping: 26, mass: 1, stiffness: 240, overshootClamping: true };
