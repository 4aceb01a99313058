// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Chains relative curves into one jagged burst whose offsets sum to zero, so it meets (3,9.66)
 * again without a close command.
 */
export const Explosion = createIconComponent(
  Stub,
  'Explosion',
  'M3 9.66c2 2.34 2 4.34 0 6.34 3 .5 4.5 1 5 4 2-3 6-4 9 0 0-3 1-4 4-4q-3-2.99 0-6c-3 0-5-2-5-5-2 4-5 3-7.5-1-.5 3-2.5 5-5.5 5.66',
);
