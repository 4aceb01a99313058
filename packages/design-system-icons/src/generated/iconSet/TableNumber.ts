// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a hash sign whose uprights lean 4 units left over their height.
 */
export const TableNumber = createIconComponent(
  Stub,
  'TableNumber',
  'M5 9l14 0M5 15l14 0M11 4l-4 16M17 4l-4 16',
);
