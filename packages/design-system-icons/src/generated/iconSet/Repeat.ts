// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two hooked arrows; the second is the first turned half round about (12,12).
 */
export const Repeat = createIconComponent(
  Stub,
  'Repeat',
  'M4 12v-3a3 3 0 0 1 3-3h13m-3-3l3 3-3 3M20 12v3a3 3 0 0 1-3 3h-13m3 3l-3-3 3-3',
);
