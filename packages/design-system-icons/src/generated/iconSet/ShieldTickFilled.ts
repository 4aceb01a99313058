// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Uses the same shield shape as ShieldFull.ts and adds a tick as a second subpath. The tick runs
 * counterclockwise against the clockwise shield, so nonzero filling cuts it out; reversing either
 * would fill it in.
 */
export const ShieldTickFilled = createIconComponent(Stub, 'ShieldTickFilled', [
  '',
  'M12 2l.12 .01 .06 .01 .06 .01 .11 .03a.99 .99 0 0 1 .22 .11l.1 .08 .26 .22a11 11 0 0 0 7.19 2.54l.34-.01a1 1 0 0 1 1 .72 13 13 0 0 1-9.21 16.25 1 1 0 0 1-.5 0 13 13 0 0 1-9.21-16.25 1 1 0 0 1 1-.72 11 11 0 0 0 7.53-2.53l.26-.22 .1-.07a.99 .99 0 0 1 .22-.11l.11-.03a.97 .97 0 0 1 .12-.02l.12-.01zm3.71 7.29a1 1 0 0 0-1.41 0l-3.29 3.29-1.29-1.29-.09-.08a1 1 0 0 0-1.32 1.5l2 2 .09 .08a1 1 0 0 0 1.32-.08l4-4 .08-.09a1 1 0 0 0-.08-1.32z',
]);
