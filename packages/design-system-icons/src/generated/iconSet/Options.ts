// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws one path splitting into two arrows toward the top corners; both branches bend into the
 * shared stem at x 12.
 */
export const Options = createIconComponent(
  Stub,
  'Options',
  'M16 3h5v5M8 3h-5v5M21 3l-7.54 7.54a5 5 0 0 0-1.46 3.53v6.93M3 3l7.54 7.54a5 5 0 0 1 1.46 3.53v.93',
);
