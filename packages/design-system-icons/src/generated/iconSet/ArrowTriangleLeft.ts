// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The path sits in the second entry. Its upright edge runs near x 15 from y 6 to 18, and the many
 * tiny steps round the upper corner in straight pieces.
 */
export const ArrowTriangleLeft = createIconComponent(Stub, 'ArrowTriangleLeft', [
  '',
  'M13.88 5.01l.06 0h.12l.06 .01 .06 .01 .05 .01 .11 .03 .07 .03 .13 .07 .09 .07 .08 .07 .08 .09 .05 .08 .05 .1 .02 .04 .03 .07 .03 .11 .01 .05 .01 .06 0 .06 0 .06v12c0 .85-.99 1.3-1.62 .78l-.08-.08-6-6a1 1 0 0 1-.08-1.32l.08-.09 6-6 .09-.08 .08-.05 .1-.05 .04-.02 .07-.03 .11-.03 .05-.01 .06-.01z',
]);
