import { Easing } from 'react-native-reanimated';

/** Shares of the thumb's travel. */
export const SWIPE_THRESHOLD = 0.85;
export const MIN_VELOCITY_DISTANCE_RATIO = 0.5;
/** Points a second. */
export const MIN_VELOCITY_TO_COMPLETE = 900;

export const SPRING_CONFIG = { damping: 28, mass: 1, stiffness: 280, overshootClamping: true };
export const TIMING_CONFIG = { duration: 240, easing: Easing.out(Easing.cubic) };
export const SETTLED_TRANSITION_DURATION_MS = 420;

/** The track's height, and the fill's width at rest. */
export const SIZE = 56;
export const HANDLE = 48;
export const THUMB_BORDER_RADIUS = 16;
/** Between the thumb and the track's edge. */
export const THUMB_INSET = (SIZE - HANDLE) / 2;
export const SHIMMER_WIDTH = 120;
