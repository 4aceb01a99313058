// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Centres rows of 16, 8 and 12 units on x = 12.
 */
export const TextAlignCenter = createIconComponent(
  Stub,
  'TextAlignCenter',
  'M4 6l16 0M8 12l8 0M6 18l12 0',
);
