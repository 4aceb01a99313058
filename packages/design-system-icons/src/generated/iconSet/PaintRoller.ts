// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a paint roller: a rounded drum, an arm that leaves its right side at y 6 and bends back to
 * x 12, and a handle starting at y 15.
 */
export const PaintRoller = createIconComponent(
  Stub,
  'PaintRoller',
  'M5 5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v2a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2l0-2M19 6h1a2 2 0 0 1 2 2 5 5 0 0 1-5 5l-5 0v2M10 16a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-4',
);
