// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two separated half links, upper right and lower left, with four short ticks marking the break at
 * the outer corners.
 */
export const ChainBroken = createIconComponent(
  Stub,
  'ChainBroken',
  'M17 22v-2M11 6l.46-.54a5 5 0 0 1 7.07 7.07l-.53 .46M13 18l-.4 .53a5.07 5.07 0 0 1-7.13 0 4.97 4.97 0 0 1 0-7.07l.52-.46M20 17h2M2 7h2M7 2v2',
);
