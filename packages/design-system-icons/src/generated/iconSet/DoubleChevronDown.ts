// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two identical down chevrons, the second 6 units lower, with tips at y=12 and 18.
 */
export const DoubleChevronDown = createIconComponent(
  Stub,
  'DoubleChevronDown',
  'M7 7l5 5 5-5M7 13l5 5 5-5',
);
