// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * An F-shaped franc sign with a second, shorter bar crossing the stem at y=15.
 */
export const CurrencyChf = createIconComponent(
  Stub,
  'CurrencyChf',
  'M17 5h-6a2 2 0 0 0-2 2v12M7 15h4M9 11h7',
);
