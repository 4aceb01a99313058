// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Joins four points with curves that bend towards the centre, giving a sharp four-pointed star.
 */
export const Sparkle = createIconComponent(
  Stub,
  'Sparkle',
  'M21 12c-6.6 0-9 2.4-9 9 0-6.6-2.4-9-9-9 6.6 0 9-2.4 9-9 0 6.6 2.4 9 9 9',
);
