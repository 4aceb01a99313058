// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Keeps one wide cell above y 14 and cuts the 6 unit strip below it into four columns, each 4
 * wide.
 */
export const LayoutQuatersBottom5 = createIconComponent(
  Stub,
  'LayoutQuatersBottom5',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM4 14h16M8 14v6M12 14v6M16 14v6',
);
