// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a P inside a radius-9 circle, with the bowl between y 8 and 12 and the stem reaching 16.
 */
export const LogoPlaid = createIconComponent(
  Stub,
  'LogoPlaid',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M10 12h2a2 2 0 1 0 0-4h-2v8',
);
