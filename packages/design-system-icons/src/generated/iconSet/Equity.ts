// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Marks off a quarter of a radius 9 circle with two radii meeting at (12,12).
 */
export const Equity = createIconComponent(
  Stub,
  'Equity',
  'M12 3v9h9M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0',
);
