// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds a radius-10 disc and a plus contour; the plus starts
 * 8.07,4.07 from the disc's start, at 13,9.
 */
export const PlusCircleFilled = createIconComponent(Stub, 'PlusCircleFilled', [
  '',
  'M4.93 4.93a10 10 0 1 1 14.14 14.14 10 10 0 0 1-14.14-14.14m8.07 4.07a1 1 0 1 0-2 0v2h-2a1 1 0 1 0 0 2h2v2a1 1 0 1 0 2 0v-2h2a1 1 0 1 0 0-2h-2v-2z',
]);
