// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two overlapping stacks of coins. The rear stack's side and lower edge curves stop at x=5, so
 * nothing of it is drawn behind the front one.
 */
export const Coins = createIconComponent(
  Stub,
  'Coins',
  'M9 14c0 1.66 2.69 3 6 3s6-1.34 6-3-2.69-3-6-3-6 1.34-6 3M9 14v4c0 1.66 2.69 3 6 3s6-1.34 6-3v-4M3 6c0 1.07 1.14 2.06 3 2.6s4.14 .54 6 0c1.86-.54 3-1.53 3-2.6 0-1.07-1.14-2.06-3-2.6s-4.14-.54-6 0c-1.86 .54-3 1.53-3 2.6M3 6v10c0 .89 .77 1.45 2 2M3 11c0 .89 .77 1.45 2 2',
);
