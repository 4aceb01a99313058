// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Circle at 0.7 scale: radius 6.3 in place of 9, still centred at (12, 12).
 */
export const CircleSmall = createIconComponent(
  Stub,
  'CircleSmall',
  'M5.7 12a6.3 6.3 0 1 0 12.6 0 6.3 6.3 0 1 0-12.6 0',
);
