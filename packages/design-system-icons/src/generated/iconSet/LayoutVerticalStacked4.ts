// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Rules the frame into three columns at x 9.3 and 14.7, then halves just the right one at y 12.
 */
export const LayoutVerticalStacked4 = createIconComponent(
  Stub,
  'LayoutVerticalStacked4',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM9.3 4v16M14.7 4v16M14.7 12h5.3',
);
