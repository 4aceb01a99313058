// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid counterpart of Diamond. The facet, a plain stroke there, is here a closed, round-ended
 * outline wound against the gem, so nonzero filling leaves it as a hole and the mark stays
 * visible.
 */
export const DiamondFilled = createIconComponent(Stub, 'DiamondFilled', [
  '',
  'M18 4a1 1 0 0 1 .78 .38l.07 .11 3 5a1 1 0 0 1-.03 1.08l-.08 .1-8.53 9.53a1.7 1.7 0 0 1-1.22 .51c-.4 0-.78-.14-1.11-.42l-.13-.13-8.5-9.5a1 1 0 0 1-.17-1.07l.06-.11 3.01-5.02 .06-.09a.98 .98 0 0 1 .16-.15l.09-.06 .09-.05 .05-.02 .06-.02 .11-.03 .11-.02 .12 0h12zm-8.89 3.94a1 1 0 0 0-1.37 .34l-.6 1-.06 .12a1 1 0 0 0 .18 1.07l2 2.2 .09 .09a1 1 0 0 0 1.32-.02l.09-.09a1 1 0 0 0-.02-1.32l-1.5-1.65 .22-.36 .06-.1a1 1 0 0 0-.4-1.27z',
]);
