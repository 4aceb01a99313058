// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The second line starts and ends inside its own shape: its first step draws the divider at y 14,
 * its last the one at x 10.
 */
export const Blocks = createIconComponent(
  Stub,
  'Blocks',
  'M14 4a1 1 0 0 1 1-1h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1l0-5M3 14h12a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v12',
);
