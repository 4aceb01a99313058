// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a question mark: a hook ending at 12,15 and, below it, a 0.01-unit dot at 12,19.
 */
export const QuestionMark = createIconComponent(
  Stub,
  'QuestionMark',
  'M8 8a3.5 3 0 0 1 3.5-3h1a3.5 3 0 0 1 3.5 3 3 3 0 0 1-2 3 3 4 0 0 0-2 4M12 19l0 .01',
);
