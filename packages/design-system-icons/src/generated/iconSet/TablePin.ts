// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a pushpin with a flat cap, flared body and needle down to (12,21).
 */
export const TablePin = createIconComponent(
  Stub,
  'TablePin',
  'M9 4v6l-2 4v2h10v-2l-2-4v-6M12 16l0 5M8 4l8 0',
);
