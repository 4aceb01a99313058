// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Uses 0.01 long lines as key dots and a 4 unit line as the space bar, with a chevron below that
 * comes to a point at (12,21).
 */
export const KeyboardUp = createIconComponent(
  Stub,
  'KeyboardUp',
  'M2 5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2l0-8M6 7l0 .01M10 7l0 .01M14 7l0 .01M18 7l0 .01M6 11l0 .01M18 11l0 .01M10 11l4 0M10 19l2 2 2-2',
);
