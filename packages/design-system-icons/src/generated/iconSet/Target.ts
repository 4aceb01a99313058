// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws three rings of radius 1, 5 and 9, all sharing the centre (12,12).
 */
export const Target = createIconComponent(
  Stub,
  'Target',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0M7 12a5 5 0 1 0 10 0 5 5 0 1 0-10 0M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0',
);
