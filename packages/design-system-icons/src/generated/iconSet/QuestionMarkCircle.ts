// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a question mark inside a radius-9 circle; the hook starts at 12,13 and the 0.01-unit dot
 * sits at 12,16.
 */
export const QuestionMarkCircle = createIconComponent(
  Stub,
  'QuestionMarkCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0M12 16v.01M12 13a2 2 0 0 0 .91-3.78 1.98 1.98 0 0 0-2.41 .48',
);
