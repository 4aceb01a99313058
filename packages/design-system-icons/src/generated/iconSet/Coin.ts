// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Circle's ring around a dollar sign, whose vertical bar runs unbroken from y=7 to y=17 through
 * the S.
 */
export const Coin = createIconComponent(
  Stub,
  'Coin',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M14.8 9a2 2 0 0 0-1.8-1h-2a2 2 0 1 0 0 4h2a2 2 0 1 1 0 4h-2a2 2 0 0 1-1.8-1M12 7v10',
);
