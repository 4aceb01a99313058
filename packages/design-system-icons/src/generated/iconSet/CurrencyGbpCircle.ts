// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Pound sign inside a ring, with a straight foot at y=16 instead of the wavy one in CurrencyGbp.
 */
export const CurrencyGbpCircle = createIconComponent(
  Stub,
  'CurrencyGbpCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M15 9a2 2 0 1 0-4 0v5a2 2 0 0 1-2 2h6M9 12h4',
);
