// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the digit 2 as one stroke: a radius-4 top arc, a diagonal to the lower left, and a flat
 * base.
 */
export const Number2 = createIconComponent(
  Stub,
  'Number2',
  'M8 8a4 4 0 1 1 8 0c0 1.1-.56 2.03-1.16 2.82l-6.84 9.19h8',
);
