// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Chains relative moves from the knife on to the fork, so shifting the first point moves the whole
 * drawing.
 */
export const Food = createIconComponent(
  Stub,
  'Food',
  'M19 3v12h-5c-.02-3.68 .18-7.41 5-12m0 12v6h-1v-3m-10-14v17m-3-17v3a3 3 0 1 0 6 0v-3',
);
