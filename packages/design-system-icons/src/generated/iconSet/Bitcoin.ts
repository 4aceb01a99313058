// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The two bows meet at 14 12, where the middle bar ends; the short strokes stand at x 9 and 13.
 */
export const Bitcoin = createIconComponent(
  Stub,
  'Bitcoin',
  'M6 6h8a3 3 0 0 1 0 6 3 3 0 0 1 0 6h-8M8 6l0 12M8 12l6 0M9 3l0 3M13 3l0 3M9 18l0 3M13 18l0 3',
);
