// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a rosette: a radius-6 circle centred on 12,9 with two notched ribbon tails, mirrored about
 * x 12, below it.
 */
export const Prime = createIconComponent(
  Stub,
  'Prime',
  'M6 9a6 6 0 1 0 12 0 6 6 0 1 0-12 0M12 15l3.4 5.89 1.6-3.23 3.6 .23-3.4-5.89M6.8 12l-3.4 5.89 3.6-.23 1.6 3.23 3.4-5.89',
);
