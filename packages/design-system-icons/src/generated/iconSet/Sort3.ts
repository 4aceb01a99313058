// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Reverses Sort2.ts: the longest row is at the bottom and the arrow points up.
 */
export const Sort3 = createIconComponent(
  Stub,
  'Sort3',
  'M4 6l7 0M4 12l7 0M4 18l9 0M15 9l3-3 3 3M18 6l0 12',
);
