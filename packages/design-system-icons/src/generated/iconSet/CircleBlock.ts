// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Circle's ring plus a diagonal slash from (5.7, 5.7) to (18.3, 18.3), ending just inside the rim.
 */
export const CircleBlock = createIconComponent(
  Stub,
  'CircleBlock',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M5.7 5.7l12.6 12.6',
);
