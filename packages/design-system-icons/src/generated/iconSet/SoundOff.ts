// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a speaker whose outline returns to its start at (6,15), with a 4-unit cross to its right.
 */
export const SoundOff = createIconComponent(
  Stub,
  'SoundOff',
  'M6 15h-2a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1h2l3.5-4.5a.8 .8 0 0 1 1.5 .5v14a.8 .8 0 0 1-1.5 .5l-3.5-4.5M16 10l4 4m0-4l-4 4',
);
