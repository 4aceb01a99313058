// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two joined notes: radius-3 heads centred on 6,17 and 16,17, with stems linked by beams at
 * y 4 and 8.
 */
export const MusicNote = createIconComponent(
  Stub,
  'MusicNote',
  'M3 17a3 3 0 1 0 6 0 3 3 0 0 0-6 0M13 17a3 3 0 1 0 6 0 3 3 0 0 0-6 0M9 17v-13h10v13M9 8h10',
);
