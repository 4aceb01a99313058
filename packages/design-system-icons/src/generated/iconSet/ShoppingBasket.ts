// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a tapered basket with a 2-unit ring at (12,14) and two slanted handles that mirror each
 * other across x = 12.
 */
export const ShoppingBasket = createIconComponent(
  Stub,
  'ShoppingBasket',
  'M10 14a2 2 0 1 0 4 0 2 2 0 0 0-4 0M5 8h14a2 2 0 0 1 1.98 2.3l-1.25 7.15a3 3 0 0 1-2.97 2.54h-9.51a3 3 0 0 1-2.96-2.54l-1.25-7.15a2 2 0 0 1 1.98-2.3M17 10l-2-6M7 10l2-6',
);
