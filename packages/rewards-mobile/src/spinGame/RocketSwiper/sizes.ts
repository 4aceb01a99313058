/** All in layout points, and milliseconds. */
export const SWIPER_WIDTH = 60;
export const SWIPER_HEIGHT = 200;
export const BUTTON_SIZE = 52;

/** Of the handle at rest, from the corner of the track. */
export const HANDLE_LEFT = 4;
export const HANDLE_TOP = 5;

/** The handle’s whole way: its lower edge then meets the trail’s. */
export const MAX_DRAG_DISTANCE = 140;

export const LAUNCH_DURATION = 1200;
export const FADE_OUT_DURATION = 300;

/** Where the rocket’s flight ends. */
export const OFF_SCREEN_Y = -900;
export const SLIGHT_RIGHT_X = 60;
export const FINAL_SCALE = 0.55;
