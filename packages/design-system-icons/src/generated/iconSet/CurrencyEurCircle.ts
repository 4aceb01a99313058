// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Euro sign inside a ring, redrawn with Bézier curves; its bars at y=10.5 and 13.5 start left of
 * the C.
 */
export const CurrencyEurCircle = createIconComponent(
  Stub,
  'CurrencyEurCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M14.4 8c-.67-.63-1.5-1-2.4-1-2.21 0-4 2.24-4 5s1.79 5 4 5c.9 0 1.73-.37 2.4-1M7 10.5h4M7 13.5h4',
);
