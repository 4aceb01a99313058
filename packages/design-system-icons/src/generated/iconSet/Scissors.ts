// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two 3-unit finger loops at x = 6, with blades that cross at the centre (12,12).
 */
export const Scissors = createIconComponent(
  Stub,
  'Scissors',
  'M3 7a3 3 0 1 0 6 0 3 3 0 1 0-6 0M3 17a3 3 0 1 0 6 0 3 3 0 1 0-6 0M8.6 8.6l10.4 10.4M8.6 15.4l10.4-10.4',
);
