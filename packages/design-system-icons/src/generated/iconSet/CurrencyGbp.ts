// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Pound sign drawn in one stroke from the foot to the top hook, then a crossbar at y=13.
 */
export const CurrencyGbp = createIconComponent(
  Stub,
  'CurrencyGbp',
  'M17 18.5a6 6 0 0 1-5 0 6 6 0 0 0-5 .5 3 3 0 0 0 2-2.5v-7.5a4 4 0 0 1 7.45-2m-2.55 6h-7',
);
