// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Mirrors RotateLeft.ts across x = 12: 19.95 becomes 4.05 and the sweep flag flips.
 */
export const RotateRight = createIconComponent(
  Stub,
  'RotateRight',
  'M4.05 11a8 8 0 1 1 .5 4m-.5 5v-5h5',
);
