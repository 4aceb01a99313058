// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Ends every row at x = 20, so shorter ones start further right.
 */
export const TextAlignRight = createIconComponent(
  Stub,
  'TextAlignRight',
  'M4 6l16 0M10 12l10 0M6 18l14 0',
);
