// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two coin stacks, lower left in front of upper right; the rear one's sides stop early where the
 * front covers it.
 */
export const Coins2 = createIconComponent(
  Stub,
  'Coins2',
  'M3 14a6 2 0 1 0 12 0 6 2 0 1 0-12 0M3 14v5c0 1.11 2.69 2 6 2s6-.89 6-2v-5M9 5a6 2 0 1 0 12 0 6 2 0 1 0-12 0M9 5v3M18.36 11.66c1.59-.36 2.64-.97 2.64-1.66v-5',
);
