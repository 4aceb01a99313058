// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Rules the frame into three rows at y 9.3 and 14.7, then halves just the bottom row at x 12.
 */
export const LayoutHorizontalStacked4 = createIconComponent(
  Stub,
  'LayoutHorizontalStacked4',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM4 9.3h16M4 14.7h16M12 14.7v5.3',
);
