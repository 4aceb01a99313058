// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Stops the rounded square at (11,17) and (17,11), leaving that corner open for the small circle
 * centred on (17.5,17.5).
 */
export const EquityPair = createIconComponent(
  Stub,
  'EquityPair',
  'M11 17h-5a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h8a3 3 0 0 1 3 3v5M14 17.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0',
);
