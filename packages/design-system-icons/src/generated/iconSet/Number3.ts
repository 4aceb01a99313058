// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the digit 3 from two radius-4 arcs that meet at 12,12, each open to the left.
 */
export const Number3 = createIconComponent(
  Stub,
  'Number3',
  'M12 12a4 4 0 1 0-4-4M8 16a4 4 0 1 0 4-4',
);
