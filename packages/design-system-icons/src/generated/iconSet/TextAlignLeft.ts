// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Starts every row at x = 4, with lengths 16, 10 and 14.
 */
export const TextAlignLeft = createIconComponent(
  Stub,
  'TextAlignLeft',
  'M4 6l16 0M4 12l10 0M4 18l14 0',
);
