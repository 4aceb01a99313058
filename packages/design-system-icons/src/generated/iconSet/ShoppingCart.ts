// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two wheels, a frame with its push handle at the top left, and a slanted basket.
 */
export const ShoppingCart = createIconComponent(
  Stub,
  'ShoppingCart',
  'M4 19a2 2 0 1 0 4 0 2 2 0 1 0-4 0M15 19a2 2 0 1 0 4 0 2 2 0 1 0-4 0M17 17h-11v-14h-2M6 5l14 1-1 7h-13',
);
