// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * ChevronLeft at 0.7 scale around (12, 12), so the tip moves from x=9 to 9.9.
 */
export const ChevronLeftSmall = createIconComponent(
  Stub,
  'ChevronLeftSmall',
  'M14.1 7.8l-4.2 4.2 4.2 4.2',
);
