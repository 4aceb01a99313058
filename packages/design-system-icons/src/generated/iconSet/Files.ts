// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the back sheet just from (16,17) round to (9,7), so that the front sheet appears to cover
 * the rest.
 */
export const Files = createIconComponent(
  Stub,
  'Files',
  'M15 3v4a1 1 0 0 0 1 1h4M18 17h-7a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2h4l5 5v7a2 2 0 0 1-2 2M16 17v2a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2h2',
);
