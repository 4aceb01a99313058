// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Scales Square.ts by .7 about (12,12): side 18 becomes 12.6 and corner radius 2 becomes 1.4.
 */
export const SquareSmall = createIconComponent(
  Stub,
  'SquareSmall',
  'M5.7 7.1a1.4 1.4 0 0 1 1.4-1.4h9.8a1.4 1.4 0 0 1 1.4 1.4v9.8a1.4 1.4 0 0 1-1.4 1.4h-9.8a1.4 1.4 0 0 1-1.4-1.4v-9.8',
);
