/**
 * Holds the default range and the measures that the slider's state, drawing and scale share.
 * Lengths are in points.
 */
export const DEFAULT_MIN = 0;
export const DEFAULT_MAX = 1;
export const DEFAULT_STEP = 0.01;

/** In milliseconds. */
export const DURATION = 100;

export const BORDER_WIDTH = 1;
export const CONTAINER_HEIGHT = 32;
export const DEFAULT_TRACK_HIT_SLOP = { top: 16, bottom: 16, left: 16, right: 16 };
export const HANDLE_SIZE_REGULAR = 14;
export const HANDLE_SIZE_LARGE = 18;
export const HANDLE_SIZE_ACTIVE = 18;
/**
 * 18 / 14 ≈ 1.29. The large handle grows by the same factor, from 18 to about 23.
 */
export const HANDLE_SCALE = HANDLE_SIZE_ACTIVE / HANDLE_SIZE_REGULAR;
export const SLIDER_HEIGHT = 16;
export const SLIDER_HEIGHT_LARGE = 20;
export const SNAP_POINT_SIZE = 4;
export const SNAP_POINT_HIT_SLOP = 8;
