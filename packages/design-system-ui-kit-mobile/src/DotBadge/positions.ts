import type { ViewStyle } from 'react-native';

/** The dot with the ring that sets it off from what it lies on. */
export const OUTER_SIZE = 12;
export const INNER_SIZE = 8;

const middle: ViewStyle = { top: '50%', transform: [{ translateY: -OUTER_SIZE / 2 }] };

const positions = {
  'top-left': { top: -4, left: -4 },
  'top-right': { top: -4, right: -4 },
  'bottom-left': { bottom: -4, left: -4 },
  'bottom-right': { bottom: -4, right: -4 },
  'center-left': { ...middle, left: -4 },
  'center-right': { ...middle, right: -4 },
  'top-left-within-border': { top: -2, left: -2 },
  'top-right-within-border': { top: -2, right: -2 },
  'bottom-left-within-border': { bottom: -2, left: -2 },
  'bottom-right-within-border': { bottom: -2, right: -2 },
  'center-left-within-border': { ...middle, left: -2 },
  'center-right-within-border': { ...middle, right: -2 },
};

export type DotBadgePosition = keyof typeof positions;

export const POSITION_TO_STYLE_MAP: Record<DotBadgePosition, ViewStyle> = positions;
