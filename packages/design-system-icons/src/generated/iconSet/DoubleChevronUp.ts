// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two identical up chevrons, the second 6 units lower, with tips at y=6 and 12.
 */
export const DoubleChevronUp = createIconComponent(
  Stub,
  'DoubleChevronUp',
  'M7 11l5-5 5 5M7 17l5-5 5 5',
);
