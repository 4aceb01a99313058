// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a telephone receiver as one outline whose relative steps bring it back to 5,4 without a
 * close command.
 */
export const Phone2 = createIconComponent(
  Stub,
  'Phone2',
  'M5 4h4l2 5-2.5 1.5a11 11 0 0 0 5 5l1.5-2.5 5 2v4a2 2 0 0 1-2 2 16 16 0 0 1-15-15 2 2 0 0 1 2-2',
);
