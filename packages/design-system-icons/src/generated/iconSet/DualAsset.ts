// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a full circle centred on (9,12) and just the right half of one centred on (15,12).
 */
export const DualAsset = createIconComponent(
  Stub,
  'DualAsset',
  'M3 12a6 6 0 1 0 12 0a6 6 0 1 0-12 0M15 6a6 6 0 0 1 0 12',
);
