// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Ends both sides of the handle on the head's lower edge, at (11.41,10) and (14.42,13.01), so
 * moving the head alone would break the join.
 */
export const Hammer = createIconComponent(
  Stub,
  'Hammer',
  'M11.41 10l-7.38 7.42a2.09 2.09 0 0 0 0 2.97 2.11 2.11 0 0 0 2.98 0l7.41-7.38M18.12 15.29l2.59-2.59a1 1 0 0 0 0-1.41l-7.59-7.59a1 1 0 0 0-1.41 0l-2.59 2.59a1 1 0 0 0 0 1.41l7.59 7.59a1 1 0 0 0 1.41 0',
);
