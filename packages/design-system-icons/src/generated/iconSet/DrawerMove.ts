// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A rounded panel split by a divider at x=15, with a small left chevron in the wider part.
 */
export const DrawerMove = createIconComponent(
  Stub,
  'DrawerMove',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2l0-12M15 4v16M10 10l-2 2 2 2',
);
