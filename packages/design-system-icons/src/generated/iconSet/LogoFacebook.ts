// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a lowercase f as one outline whose relative steps add up to its start, 7,10, without a
 * close command.
 */
export const LogoFacebook = createIconComponent(
  Stub,
  'LogoFacebook',
  'M7 10v4h3v7h4v-7h3l1-4h-4v-2a1 1 0 0 1 1-1h3v-4h-3a5 5 0 0 0-5 5v2h-3',
);
