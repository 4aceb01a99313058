/*
 * Measures screen and window once, as the module loads, and sorts the window into size classes; a
 * later resize changes none of them.
 */
import { Dimensions } from 'react-native';
import { MAX_APP_WIDTH, toAppWindow } from './appWindow';

const screen = Dimensions.get('screen');
const window = toAppWindow(Dimensions.get('window'));

export const SCREEN_WIDTH = Math.min(screen.width, screen.height, MAX_APP_WIDTH);
export const SCREEN_HEIGHT = Math.max(screen.width, screen.height);
export const WINDOW_WIDTH = window.width;
export const WINDOW_HEIGHT = window.height;

export const isScreenNarrow = WINDOW_WIDTH < 390;
export const isScreenWide = !isScreenNarrow;
export const isScreenShort = WINDOW_HEIGHT < 760;
export const isScreenTall = !isScreenShort;

export const isSmallDevice = WINDOW_HEIGHT < 600;
/**
 * A window of 380 by 800 is high enough for large, but its width below 390 makes it medium.
 */
export const isMediumDevice = !isSmallDevice && (WINDOW_HEIGHT < 700 || isScreenNarrow);
export const isLargeDevice = !isSmallDevice && !isMediumDevice;
