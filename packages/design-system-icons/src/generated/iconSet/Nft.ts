// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a picture inside a rounded hexagon: a 0.01-unit dot for the sun at 15,8 and two hill
 * lines, with the smaller hill starting at 14,14 on the slope of the larger.
 */
export const Nft = createIconComponent(
  Stub,
  'Nft',
  'M15 8h.01M19.88 6.27c.7 .4 1.13 1.14 1.13 1.95v7.28c0 .81-.44 1.56-1.16 1.95l-6.75 4.27a2.27 2.27 0 0 1-2.18 0l-6.75-4.27a2.23 2.23 0 0 1-1.16-1.95v-7.28c0-.81 .44-1.55 1.16-1.95l6.75-3.98a2.33 2.33 0 0 1 2.25 0l6.75 3.98h-.03M3.5 15.5l4.5-4.5c.93-.89 2.07-.89 3 0l5 5M14 14l1-1c.93-.89 2.07-.89 3 0l2.5 2.5',
);
