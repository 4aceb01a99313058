// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Curves a shaft back through a 4-unit half circle, with its arrowhead at (5,10).
 */
export const Return = createIconComponent(
  Stub,
  'Return',
  'M9 14l-4-4 4-4M5 10h11a4 4 0 1 1 0 8h-1',
);
