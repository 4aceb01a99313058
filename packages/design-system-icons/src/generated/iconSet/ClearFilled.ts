// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid disc of radius 10 with a cross cut out. The cross is a closed, round-ended outline wound
 * against the disc, so nonzero filling leaves it empty.
 */
export const ClearFilled = createIconComponent(Stub, 'ClearFilled', [
  '',
  'M17 3.34a10 10 0 1 1-14.99 8.98l0-.32 .01-.32a10 10 0 0 1 15-8.34zm-6.49 5.8a1 1 0 0 0-1.22 1.57l1.29 1.29-1.29 1.29-.08 .09a1 1 0 0 0 1.5 1.32l1.29-1.29 1.29 1.29 .09 .08a1 1 0 0 0 1.32-1.5l-1.29-1.29 1.29-1.29 .08-.09a1 1 0 0 0-1.5-1.32l-1.29 1.29-1.29-1.29-.09-.08z',
]);
