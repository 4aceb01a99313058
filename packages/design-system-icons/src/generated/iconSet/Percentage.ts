// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a percent sign: radius-1 circles centred on 7,7 and 17,17, with a slash from 6,18 to 18,6
 * between them.
 */
export const Percentage = createIconComponent(
  Stub,
  'Percentage',
  'M16 17a1 1 0 1 0 2 0 1 1 0 1 0-2 0M6 7a1 1 0 1 0 2 0 1 1 0 1 0-2 0M6 18l12-12',
);
