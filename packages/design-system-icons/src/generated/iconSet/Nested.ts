// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a small tree: a stem at x 6 branches at y 9 and 17 to two rounded boxes whose left edges
 * sit at x 12.
 */
export const Nested = createIconComponent(
  Stub,
  'Nested',
  'M6 9l6 0M4 5l4 0M6 5v11a1 1 0 0 0 1 1h5M12 8a1 1 0 0 1 1-1h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1l0-2M12 16a1 1 0 0 1 1-1h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1l0-2',
);
