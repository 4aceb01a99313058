// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a chip with two pins on each side; the four corner marks inside are chained by relative
 * moves, so shifting one shifts those after it.
 */
export const Processor = createIconComponent(
  Stub,
  'Processor',
  'M5 6a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-12a1 1 0 0 1-1-1l0-12M8 10v-2h2m6 6v2h-2m-4 0h-2v-2m8-4v-2h-2M3 10h2M3 14h2M10 3v2M14 3v2M21 10h-2M21 14h-2M14 21v-2M10 21v-2',
);
