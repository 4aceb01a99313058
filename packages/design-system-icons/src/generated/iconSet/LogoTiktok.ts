// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a musical note as one outline; arcs of radius 6.5 and 2.5 give the hollow head its outer
 * and inner edges.
 */
export const LogoTiktok = createIconComponent(
  Stub,
  'LogoTiktok',
  'M21 7.92v4.03a9.95 9.95 0 0 1-5-1.95v4.5a6.5 6.5 0 1 1-8-6.33v4.33a2.5 2.5 0 1 0 4 2v-11.5h4.08a6.01 6.01 0 0 0 4.92 4.92',
);
