// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Stops the house base at (12,21) and trims the door, making room for a leaf-like shape whose stem
 * starts at (16,22).
 */
export const HomePower = createIconComponent(
  Stub,
  'HomePower',
  'M20 11l-8-8-9 9h2v7a2 2 0 0 0 2 2h5M9 21v-6a2 2 0 0 1 2-2h2c.33 0 .63 .08 .9 .22M16 22s0-2 3-4M19 21a3 3 0 0 1 0-6h3v3a3 3 0 0 1-3 3',
);
