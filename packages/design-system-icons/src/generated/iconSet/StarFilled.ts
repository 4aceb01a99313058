// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a solid star, larger than the one in Star.ts, whose five tips are rounded by 1-unit arcs;
 * z closes the rounding gap.
 */
export const StarFilled = createIconComponent(Stub, 'StarFilled', [
  '',
  'M8.24 7.34l-6.38 .93-.11 .02a1 1 0 0 0-.44 1.68l4.62 4.5-1.09 6.36-.01 .11a1 1 0 0 0 1.46 .94l5.71-3 5.69 3 .1 .05a1 1 0 0 0 1.35-1.1l-1.09-6.35 4.62-4.5 .08-.08a1 1 0 0 0-.63-1.62l-6.38-.93-2.85-5.78a1 1 0 0 0-1.79 0l-2.85 5.78z',
]);
