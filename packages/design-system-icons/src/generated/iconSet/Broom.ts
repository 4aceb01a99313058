// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A broom icon: diagonal handle, a crossing collar stroke, a flared head and one short bristle
 * line.
 */
export const Broom = createIconComponent(
  Stub,
  'Broom',
  'M20 4l-7 7M10 9l5 5M10 9c-1.5 2.5-4 3.5-7 3.5l8.5 8.5c0-3 1-5.5 3.5-7M7 16.5l2-2',
);
