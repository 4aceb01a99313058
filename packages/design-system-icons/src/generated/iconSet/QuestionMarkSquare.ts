// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the same hook and dot as QuestionMarkCircle inside a soft square of four curves, so the
 * two marks should change together.
 */
export const QuestionMarkSquare = createIconComponent(
  Stub,
  'QuestionMarkSquare',
  'M12 3c7.2 0 9 1.8 9 9 0 7.2-1.8 9-9 9-7.2 0-9-1.8-9-9 0-7.2 1.8-9 9-9M12 16v.01M12 13a2 2 0 0 0 .91-3.78 1.98 1.98 0 0 0-2.41 .48',
);
