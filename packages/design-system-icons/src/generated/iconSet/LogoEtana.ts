// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws an E inside a radius-9 circle; its middle bar stops at x 12.5, short of the outer arms at
 * x 14.
 */
export const LogoEtana = createIconComponent(
  Stub,
  'LogoEtana',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M14 8h-4v8h4M10 12h2.5',
);
