// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Stacks three rows, the longest on top, beside an arrow pointing down at x = 18.
 */
export const Sort2 = createIconComponent(
  Stub,
  'Sort2',
  'M4 6l9 0M4 12l7 0M4 18l7 0M15 15l3 3 3-3M18 6l0 12',
);
