// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Encloses an H, made of bars at x 9 and 15 joined at y 12, in a round-cornered hexagon that ends
 * within 0.01 of its start.
 */
export const Holdex = createIconComponent(
  Stub,
  'Holdex',
  'M19.88 6.27a2.23 2.23 0 0 1 1.13 1.95v7.28c0 .81-.44 1.56-1.16 1.95l-6.75 4.27a2.27 2.27 0 0 1-2.18 0l-6.75-4.27a2.23 2.23 0 0 1-1.16-1.95v-7.28c0-.81 .44-1.55 1.16-1.95l6.75-3.98a2.33 2.33 0 0 1 2.25 0l6.75 3.98h-.03M9 8.5v7M15 8.5v7M9 12h6',
);
