// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A cocktail glass: flat elliptical rim 14 wide and 4 high, a bowl narrowing to the stem, and a
 * foot at y=21.
 */
export const Cocktail = createIconComponent(
  Stub,
  'Cocktail',
  'M8 21h8M12 15v6M5 5a7 2 0 1 0 14 0 7 2 0 1 0-14 0M5 5v.39c0 .43 .13 .85 .36 1.21l5 7.51c.63 .95 1.88 1.18 2.79 .52 .19-.14 .36-.32 .49-.52l5-7.51c.24-.35 .36-.77 .36-1.21v-.39',
);
