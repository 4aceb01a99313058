// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Keeps one wide cell below y 10 and cuts the 6 unit strip above it at x 9.3 and 14.7.
 */
export const LayoutQuatersTop4 = createIconComponent(
  Stub,
  'LayoutQuatersTop4',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM4 10h16M9.3 4v6M14.7 4v6',
);
