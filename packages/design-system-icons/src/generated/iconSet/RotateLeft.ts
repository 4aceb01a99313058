// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Sweeps counterclockwise round most of a circle, ending beside an arrow corner at (19.95,15).
 */
export const RotateLeft = createIconComponent(
  Stub,
  'RotateLeft',
  'M19.95 11a8 8 0 1 0-.5 4m.5 5v-5h-5',
);
