// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Centres a radius 2 pupil on (12,12) inside four curves whose corners lie at (3,12) and (21,12).
 */
export const Eye = createIconComponent(
  Stub,
  'Eye',
  'M10 12a2 2 0 1 0 4 0 2 2 0 0 0-4 0M21 12c-2.4 4-5.4 6-9 6-3.6 0-6.6-2-9-6 2.4-4 5.4-6 9-6 3.6 0 6.6 2 9 6',
);
