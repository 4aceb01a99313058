// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a bird as one outline; its smooth curve command mirrors the control point of the curve
 * before it, so editing that earlier curve also bends the next one.
 */
export const LogoTwitter = createIconComponent(
  Stub,
  'LogoTwitter',
  'M22 4.01c-1 .49-1.98 .69-3 .99-1.12-1.26-2.78-1.33-4.38-.74s-2.64 2.06-2.62 3.74v1c-3.24 .08-6.13-1.39-8-4 0 0-4.18 7.43 4 11-1.87 1.25-3.74 2.09-6 2 3.31 1.8 6.91 2.42 10.03 1.52 3.58-1.04 6.52-3.72 7.65-7.74a13.84 13.84 0 0 0 .5-3.75c0-.25 1.51-2.77 1.82-4.01l0 0',
);
