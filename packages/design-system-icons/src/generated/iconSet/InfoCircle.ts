// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Sets an i inside a radius 9 circle, its dot made by a 0.01 long line at (12,9).
 */
export const InfoCircle = createIconComponent(
  Stub,
  'InfoCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0M12 9h.01M11 12h1v4h1',
);
