// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * ChevronTop at 0.7 scale around (12, 12), so the tip moves from y=9 to 9.9.
 */
export const ChevronTopSmall = createIconComponent(
  Stub,
  'ChevronTopSmall',
  'M7.8 14.1l4.2-4.2 4.2 4.2',
);
