// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a play triangle inside a rounded frame; the triangle runs through 10,9, 15,12 and 10,15,
 * centred on y 12.
 */
export const LogoYoutube = createIconComponent(
  Stub,
  'LogoYoutube',
  'M2 8a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-12a4 4 0 0 1-4-4v-8M10 9l5 3-5 3 0-6',
);
