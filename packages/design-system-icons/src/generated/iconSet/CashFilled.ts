// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid banknote whose centre circle and two side dots wind against the outer edge, so a nonzero
 * fill leaves them as holes.
 */
export const CashFilled = createIconComponent(Stub, 'CashFilled', [
  '',
  'M19 5a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-14a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3zm-7 4a3 3 0 0 0-3 2.85l0 .15a3 3 0 1 0 3-3m6.01 2h-.01a1 1 0 0 0 0 2h.01a1 1 0 0 0 0-2m-12 0h-.01a1 1 0 1 0 .01 2 1 1 0 0 0 0-2',
]);
