// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Three stacked blocks; the top outline is left open because the lower two supply its bottom
 * edges.
 */
export const Defi = createIconComponent(
  Stub,
  'Defi',
  'M4 18v-5l4-2 4 2v5l-4 2-4-2M8 11v-5l4-2 4 2v5M12 13l4-2 4 2v5l-4 2-4-2',
);
