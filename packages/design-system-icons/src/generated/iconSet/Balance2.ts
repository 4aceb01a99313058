// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The dial is symmetric about x 12, though its right upper edge is written as a curve and the left
 * one as an arc.
 */
export const Balance2 = createIconComponent(
  Stub,
  'Balance2',
  'M3 7a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10M12 7c1.96 0 3.72 .8 5 2.1l-2.96 2.9a3 3 0 0 0-2.04-.8 3 3 0 0 0-2.04 .8l-2.96-2.9a6.98 6.98 0 0 1 5-2.1',
);
