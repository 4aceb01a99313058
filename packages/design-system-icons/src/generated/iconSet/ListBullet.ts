// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Pairs the lines at y 6, 12 and 18 with 0.01 long strokes at x 5 that serve as bullets.
 */
export const ListBullet = createIconComponent(
  Stub,
  'ListBullet',
  'M9 6l11 0M9 12l11 0M9 18l11 0M5 6l0 .01M5 12l0 .01M5 18l0 .01',
);
