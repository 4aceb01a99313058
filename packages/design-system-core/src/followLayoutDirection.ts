import type { SpacingStyle } from './useSpacingStyle';

/** Phones swap left and right by themselves in right-to-left layouts. */
export const followLayoutDirection = (style: SpacingStyle): SpacingStyle => style;
