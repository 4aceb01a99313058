// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws four corner brackets at 4 and 20, each joined by a diagonal running outward from near the
 * centre.
 */
export const Maximize = createIconComponent(
  Stub,
  'Maximize',
  'M16 4l4 0 0 4M14 10l6-6M8 20l-4 0 0-4M4 20l6-6M16 20l4 0 0-4M14 14l6 6M8 4l-4 0 0 4M4 4l6 6',
);
