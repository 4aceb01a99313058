// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Divides the 16 unit frame at y 12 and at x 8, 12 and 16, giving eight cells of 4 by 8.
 */
export const LayoutHorizontal8 = createIconComponent(
  Stub,
  'LayoutHorizontal8',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM4 12h16M8 4v16M12 4v16M16 4v16',
);
