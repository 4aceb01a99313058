// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Sets a tilted body between two diamond panels mirrored across the diagonal, with a short stub
 * and two signal arcs lower right.
 */
export const Satellite = createIconComponent(
  Stub,
  'Satellite',
  'M3.71 6.29l2.59-2.59a1 1 0 0 1 1.41 0l5.59 5.59a1 1 0 0 1 0 1.41l-2.59 2.59a1 1 0 0 1-1.41 0l-5.59-5.59a1 1 0 0 1 0-1.41M6 10l-3 3 3 3 3-3M10 6l3-3 3 3-3 3M12 12l1.5 1.5M14.5 17a2.5 2.5 0 0 0 2.5-2.5M15 21a6 6 0 0 0 6-6',
);
