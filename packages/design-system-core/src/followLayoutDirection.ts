import type { SpacingStyle } from './spacingStyle';

/** Phones swap left and right by themselves in right-to-left layouts. */
export const followLayoutDirection = (style: SpacingStyle): SpacingStyle => style;
