// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * ChevronRight at 0.7 scale around (12, 12), so the tip moves from x=15 to 14.1.
 */
export const ChevronRightSmall = createIconComponent(
  Stub,
  'ChevronRightSmall',
  'M9.9 7.8l4.2 4.2-4.2 4.2',
);
