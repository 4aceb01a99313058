// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Starts three rows at x = 4; only the last, 10 units, falls short.
 */
export const TextAlignJustify = createIconComponent(
  Stub,
  'TextAlignJustify',
  'M4 6l16 0M4 12l16 0M4 18l10 0',
);
