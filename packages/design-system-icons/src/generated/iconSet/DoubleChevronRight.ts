// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two identical right chevrons, the second 6 units right, with tips at x=12 and 18.
 */
export const DoubleChevronRight = createIconComponent(
  Stub,
  'DoubleChevronRight',
  'M7 7l5 5-5 5M13 7l5 5-5 5',
);
