// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two identical left chevrons, the second 6 units right, with tips at x=6 and 12.
 */
export const DoubleChevronLeft = createIconComponent(
  Stub,
  'DoubleChevronLeft',
  'M11 7l-5 5 5 5M17 7l-5 5 5 5',
);
