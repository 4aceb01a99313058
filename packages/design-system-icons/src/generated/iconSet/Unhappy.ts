// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a face with two dot eyes; the mouth's sweep flag of 1 arches it into a frown.
 */
export const Unhappy = createIconComponent(
  Stub,
  'Unhappy',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M9 10l.01 0M15 10l.01 0M9.5 15.25a3.5 3.5 0 0 1 5 0',
);
