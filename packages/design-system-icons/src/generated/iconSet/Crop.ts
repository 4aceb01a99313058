// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two rounded L-shaped corners facing each other, crossing at (8, 8) and (16, 16).
 */
export const Crop = createIconComponent(
  Stub,
  'Crop',
  'M8 5v10a1 1 0 0 0 1 1h10M5 8h10a1 1 0 0 1 1 1v10',
);
