// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a V inside a radius-9 circle, running from 10,8 down to 12,16 and up to 14,8.
 */
export const LogoVenmo = createIconComponent(
  Stub,
  'LogoVenmo',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M10 8l2 8 2-8',
);
