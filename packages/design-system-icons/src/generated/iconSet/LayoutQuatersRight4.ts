// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Keeps one tall cell left of x 14 and cuts the 6 unit column beside it at y 9.3 and 14.7.
 */
export const LayoutQuatersRight4 = createIconComponent(
  Stub,
  'LayoutQuatersRight4',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM14 4v16M14 9.3h6M14 14.7h6',
);
