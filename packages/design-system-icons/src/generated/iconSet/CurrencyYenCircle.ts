// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Yen sign inside a ring; the arms join at (12, 12.5), between the bars at y=12 and y=15.
 */
export const CurrencyYenCircle = createIconComponent(
  Stub,
  'CurrencyYenCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M9 12h6M9 15h6M9 8l3 4.5M15 8l-3 4.5v4.5',
);
