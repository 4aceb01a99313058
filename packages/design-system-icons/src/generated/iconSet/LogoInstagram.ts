// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a camera: a rounded square, a radius-3.5 lens, and a 0.01-unit line at 17,7 that serves as
 * a dot.
 */
export const LogoInstagram = createIconComponent(
  Stub,
  'LogoInstagram',
  'M3 7a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4l0-10M8.5 12a3.5 3.5 0 1 0 7 0 3.5 3.5 0 0 0-7 0M17 7v.01',
);
