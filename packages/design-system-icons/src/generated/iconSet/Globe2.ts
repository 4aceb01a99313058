// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Sweeps a radius 8.02 arc from (5.75,15) to (15,2) around the small globe, above a stem at x 11.
 */
export const Globe2 = createIconComponent(
  Stub,
  'Globe2',
  'M7 9a4 4 0 1 0 8 0 4 4 0 0 0-8 0M5.75 15a8.02 8.02 0 1 0 9.25-13M11 17v4M7 21h8',
);
