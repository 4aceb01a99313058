// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The base runs along y 15 from 17.98 to 5.98. The steps end at 11.28 7.3, so the z closes a last
 * gap of 0.01 to the start.
 */
export const ArrowTriangleTop = createIconComponent(Stub, 'ArrowTriangleTop', [
  '',
  'M11.29 7.29a1 1 0 0 1 1.32-.08l.09 .08 6 6 .08 .09 .05 .08 .05 .1 .02 .04 .03 .07 .03 .11 .01 .05 .01 .06 0 .06 0 .06 0 .06 0 .06-.01 .06-.01 .05-.03 .11-.03 .07-.07 .13-.06 .09-.07 .08-.09 .08-.08 .05-.1 .05-.04 .02-.07 .03-.11 .03-.05 .01-.06 .01-.06 0-.06 0h-12c-.85 0-1.3-.99-.78-1.62l.08-.08 6-6z',
]);
