// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Separates the solid door, x 10 to 14, from the walls by a 2 unit gap, because the house outline
 * opens from x 8 to 16.
 */
export const HomeFilled = createIconComponent(Stub, 'HomeFilled', [
  '',
  'M12.71 2.29l9 9c.63 .63 .18 1.71-.71 1.71h-1v6a3 3 0 0 1-3 3h-1v-7a3 3 0 0 0-2.82-2.99l-.18 0h-2a3 3 0 0 0-3 3v7h-1a3 3 0 0 1-3-3v-6h-1c-.89 0-1.34-1.08-.71-1.71l9-9a1 1 0 0 1 1.41 0m.29 11.71a1 1 0 0 1 1 1v7h-4v-7a1 1 0 0 1 .88-.99l.12-.01z',
]);
