// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the top sheet whole and the two below it as V strokes set 4 units apart.
 */
export const Layers = createIconComponent(
  Stub,
  'Layers',
  'M12 4l-8 4 8 4 8-4-8-4M4 12l8 4 8-4M4 16l8 4 8-4',
);
