// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Splits a 16 unit square frame into four equal cells with lines that cross at its centre,
 * (12,12).
 */
export const LayoutGrid4 = createIconComponent(
  Stub,
  'LayoutGrid4',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM12 4v16M4 12h16',
);
