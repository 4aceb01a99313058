// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two overlapping P shapes; the second starts by a relative move from the first one's end at
 * 10,13, landing on 17.5,7.2, so the two shift together.
 */
export const LogoPaypal = createIconComponent(
  Stub,
  'LogoPaypal',
  'M10 13l2.5 0c2.5 0 5-2.5 5-5 0-3-1.9-5-5-5h-5.5c-.5 0-1 .5-1 1l-2 14c0 .5 .5 1 1 1h2.8l1.2-5c.1-.6 .4-1 1-1m7.5-5.8c1.7 1 2.5 2.8 2.5 4.8 0 2.5-2.5 4.5-5 4.5h-2.6l-.6 3.6a1 1 0 0 1-1 .8l-2.7 0a.5 .5 0 0 1-.5-.6l.2-1.4',
);
