// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Starts the third line at x 12 instead of 11, yet ends all three at x 20, beside the numerals 1
 * and 2.
 */
export const ListNumbers = createIconComponent(
  Stub,
  'ListNumbers',
  'M11 6h9M11 12h9M12 18h8M4 16a2 2 0 1 1 4 0c0 .59-.5 1-1 1.5l-3 2.5h4M6 10v-6l-2 2',
);
