// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Cuts the chart line out of a solid square: the square runs clockwise and the line's outline
 * counterclockwise, so nonzero filling leaves the line open.
 */
export const StocksEtfsFilled = createIconComponent(Stub, 'StocksEtfsFilled', [
  '',
  'M18 3a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-12a3 3 0 0 1 3-3h12zm-2.29 6.29a1 1 0 0 0-1.41 0l-2.29 2.29-1.29-1.29a1 1 0 0 0-1.41 0l-3 3a1 1 0 0 0 0 1.41l.09 .08a1 1 0 0 0 1.32-.08l2.29-2.29 1.29 1.29 .09 .08a1 1 0 0 0 1.32-.08l2.29-2.29 1.29 1.29a1 1 0 0 0 1.41-1.41l-2-2z',
]);
