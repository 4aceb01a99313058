// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two interlocked rings of radius 6, each left open for a stretch where the other passes.
 */
export const Circles2 = createIconComponent(
  Stub,
  'Circles2',
  'M9.18 6.12a6 6 0 1 0 4.51 3.99M14.81 17.88a6 6 0 1 0-4.5-3.95',
);
