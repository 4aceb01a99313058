// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a crescent from two arcs, the inner edge of radius 7.5 and the outer edge of radius 9.
 */
export const Moon = createIconComponent(
  Stub,
  'Moon',
  'M12 3c.13 0 .26 0 .39 0a7.5 7.5 0 0 0 7.92 12.45 9 9 0 1 1-8.31-12.45l0 .01',
);
