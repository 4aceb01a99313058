// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Crosses a pencil over a ruler; the ruler is drawn as two pieces, broken where the pencil passes.
 */
export const Toolbox = createIconComponent(
  Stub,
  'Toolbox',
  'M3 21h4l13-13a1.5 1.5 0 0 0-4-4l-13 13v4M14.5 5.5l4 4M12 8l-5-5-4 4 5 5M7 8l-1.5 1.5M16 12l5 5-4 4-5-5M16 17l-1.5 1.5',
);
