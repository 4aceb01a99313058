// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Crosses the drum circle from (8,14) to (16,14) with a wave whose two halves bend opposite ways,
 * so that it reads as water.
 */
export const Laundry = createIconComponent(
  Stub,
  'Laundry',
  'M5 5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2l0-14M8 14a4 4 0 1 0 8 0 4 4 0 1 0-8 0M8 6h.01M11 6h.01M14 6h2M8 14c1.33-.67 2.67-.67 4 0 1.33 .67 2.67 .67 4 0',
);
