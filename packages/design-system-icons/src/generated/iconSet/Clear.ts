// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Circle's ring around a small cross that spans 10 to 14 on both axes.
 */
export const Clear = createIconComponent(
  Stub,
  'Clear',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M10 10l4 4m0-4l-4 4',
);
