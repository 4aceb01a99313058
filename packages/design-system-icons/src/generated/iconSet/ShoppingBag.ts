// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a bag that tapers downwards, with a looped handle whose ends hang 3 units below the rim at
 * y = 8.
 */
export const ShoppingBag = createIconComponent(
  Stub,
  'ShoppingBag',
  'M6.33 8h11.34a2 2 0 0 1 1.98 2.3l-1.25 8.15a3 3 0 0 1-2.97 2.54h-6.85a3 3 0 0 1-2.96-2.54l-1.25-8.15a2 2 0 0 1 1.98-2.3M9 11v-5a3 3 0 0 1 6 0v5',
);
