// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The first string has both dots and the bar; the second repeats the dots alone, so moving one
 * means editing both.
 */
export const Divide = createIconComponent(Stub, 'Divide', [
  'M11 6a1 1 0 1 0 2 0 1 1 0 1 0-2 0M11 18a1 1 0 1 0 2 0 1 1 0 1 0-2 0M5 12l14 0',
  'M11 6a1 1 0 1 0 2 0 1 1 0 1 0-2 0M11 18a1 1 0 1 0 2 0 1 1 0 1 0-2 0',
]);
