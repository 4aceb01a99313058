// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The second entry is a sector from the top clockwise to 4.21 16.5, two thirds of the circle.
 */
export const BalanceMargin = createIconComponent(Stub, 'BalanceMargin', [
  'M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0',
  'M12 3a9 9 0 1 1-7.79 13.5l7.8-4.5v-9',
]);
