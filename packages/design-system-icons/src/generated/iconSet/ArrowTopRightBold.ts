// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The shaft is the same line as in ArrowDownLeftBold; only the head, now at 17 7, differs.
 */
export const ArrowTopRightBold = createIconComponent(Stub, 'ArrowTopRightBold', [
  'M17 7l-10 10M8 7l9 0 0 9',
  '',
  2.75,
]);
