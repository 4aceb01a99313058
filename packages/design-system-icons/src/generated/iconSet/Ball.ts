// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The five seams start at the pentagon's corners, but by relative moves, so changing one seam's
 * end shifts the next ones.
 */
export const Ball = createIconComponent(
  Stub,
  'Ball',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M12 7l4.76 3.45-1.76 5.55h-6l-1.76-5.55 4.76-3.45M12 7v-4m3 13l2.5 3m-.74-8.55l3.74-1.45m-11.44 7.05l-2.56 2.95m.74-8.55l-3.74-1.45',
);
