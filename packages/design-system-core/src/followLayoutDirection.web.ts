import { isRightToLeft } from './isRightToLeft';
import type { SpacingStyle } from './spacingStyle';

const otherSide = (name: string) =>
  name.replace(/Left$|Right$/, (side) => (side === 'Left' ? 'Right' : 'Left'));

/** Browsers leave left and right where they are, so the start of a line has to be swapped here. */
export const followLayoutDirection = (style: SpacingStyle): SpacingStyle =>
  isRightToLeft()
    ? Object.fromEntries(Object.entries(style).map(([name, points]) => [otherSide(name), points]))
    : style;
