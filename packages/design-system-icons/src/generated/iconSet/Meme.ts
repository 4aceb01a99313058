// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws an animal face: two folded ears joined by a short line at y 5, an open jaw curve, a nose,
 * and eyes made from 0.01-unit lines.
 */
export const Meme = createIconComponent(
  Stub,
  'Meme',
  'M11 5h2M19 12c-.67 5.33-2.33 8-5 8h-4c-2.67 0-4.33-2.67-5-8M11 16c0 .67 .33 1 1 1s1-.33 1-1h-2M12 18v2M10 11v.01M14 11v.01M5 4l6 .97-6.24 6.69a1.02 1.02 0 0 1-1.41 .11 .95 .95 0 0 1-.33-.95l1.98-6.81M19 4l-6 .97 6.24 6.69c.36 .41 .99 .46 1.41 .11a.95 .95 0 0 0 .33-.95l-1.97-6.81',
);
