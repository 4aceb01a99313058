// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Splits the rocket into flame and hull; the window runs clockwise against the hull, so nonzero
 * filling leaves it a hole.
 */
export const RocketFilled = createIconComponent(Stub, 'RocketFilled', [
  'M7 14a6 6 0 0 0-3 6a6 6 0 0 0 6-3',
  'M3.9 12a9 9 0 0 1 8.1 8.1a1 1 0 0 0 1.5 .8a7 7 0 0 0 3.5-5.4a10 10 0 0 0 4.99-8.5a4 4 0 0 0-4-4a10 10 0 0 0-8.5 5a7 7 0 0 0-5.4 3.5zM13.5 9a1.5 1.5 0 0 1 3 0a1.5 1.5 0 0 1-3 0z',
]);
