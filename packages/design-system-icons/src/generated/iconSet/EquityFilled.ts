// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Fills the body and the quarter slice separately, with edges at x 11 and 13 and y 13 and 11,
 * leaving a 2 unit gap.
 */
export const EquityFilled = createIconComponent(Stub, 'EquityFilled', [
  '',
  'M11 2.05v9.95a1 1 0 0 0 1 1h9.95a10 10 0 0 1-19.95-1l.01-.32a10 10 0 0 1 8.99-9.63m6 1.29a10 10 0 0 1 4.95 7.66h-8.95v-8.95a10 10 0 0 1 4 1.29',
]);
