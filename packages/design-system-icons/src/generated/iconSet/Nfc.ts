// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two interlocking hooks inside a rounded square; each hook is the other turned half a
 * circle about 12,12.
 */
export const Nfc = createIconComponent(
  Stub,
  'Nfc',
  'M11 20a3 3 0 0 1-3-3v-11l5 5M13 4a3 3 0 0 1 3 3v11l-5-5M4 7a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3h-10a3 3 0 0 1-3-3l0-10',
);
