// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Breaks the lid and pupil outlines into separate arcs with gaps around the diagonal slash, which
 * runs from (3,3) to (21,21).
 */
export const EyeOff = createIconComponent(
  Stub,
  'EyeOff',
  'M10.59 10.59a2 2 0 0 0 2.83 2.83M16.68 16.67a8.72 8.72 0 0 1-4.68 1.33c-3.6 0-6.6-2-9-6 1.27-2.12 2.71-3.68 4.32-4.67m2.86-1.15a9.06 9.06 0 0 1 1.82-.18c3.6 0 6.6 2 9 6-.67 1.11-1.38 2.07-2.14 2.87M3 3l18 18',
);
