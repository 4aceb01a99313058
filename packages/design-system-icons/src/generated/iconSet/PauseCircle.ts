// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two pause bars inside a radius-9 circle, at x 10 and 14, evenly spaced about the centre.
 */
export const PauseCircle = createIconComponent(
  Stub,
  'PauseCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M10 15v-6M14 15v-6',
);
