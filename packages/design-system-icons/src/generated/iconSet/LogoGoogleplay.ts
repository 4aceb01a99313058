// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a rounded triangle pointing right, with two mirrored diagonals that start near its left
 * corners and cross on the centre line, y 12.
 */
export const LogoGoogleplay = createIconComponent(
  Stub,
  'LogoGoogleplay',
  'M4 3.71v16.58a.7 .7 0 0 0 1.05 .61l14.62-8.42a.55 .55 0 0 0 0-.95l-14.62-8.42a.7 .7 0 0 0-1.05 .61l0 0M15 9l-10.5 11.5M4.5 3.5l10.5 11.5',
);
