// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Shortens the lines at y 7 and 17 to 14.8 units so that they stay within the radius 9 circle.
 */
export const Globe3 = createIconComponent(
  Stub,
  'Globe3',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M4.6 7l14.8 0M3 12l18 0M4.6 17l14.8 0',
);
