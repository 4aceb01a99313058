// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a K inside a radius-9 circle; a short bar joins the stem at x 10 to the arms meeting at
 * 11.5,12.
 */
export const LogoKoinly = createIconComponent(
  Stub,
  'LogoKoinly',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M10 8v8M14 8l-2.5 4 2.5 4M10 12h1.5',
);
