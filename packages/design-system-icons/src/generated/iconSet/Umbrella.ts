// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a half-circle canopy and a shaft that hooks right at the bottom.
 */
export const Umbrella = createIconComponent(
  Stub,
  'Umbrella',
  'M4 12a8 8 0 0 1 16 0l-16 0M12 12v6a2 2 0 0 0 4 0',
);
