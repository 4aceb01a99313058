// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * An upright rhombus, about 18 units tall and 13 wide, with arcs of radius 1.46 rounding the top
 * and bottom tips.
 */
export const Diamond2 = createIconComponent(
  Stub,
  'Diamond2',
  'M10.83 20.41l-5.37-6.91c-.61-.78-.61-2.22 0-3l5.38-6.91a1.46 1.46 0 0 1 2.34 0l5.38 6.91c.61 .78 .61 2.22 0 3l-5.37 6.91a1.46 1.46 0 0 1-2.34 0',
);
