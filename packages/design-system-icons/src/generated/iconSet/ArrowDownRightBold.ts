// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The shaft ends at 17 17, where the two sides of the head meet.
 */
export const ArrowDownRightBold = createIconComponent(Stub, 'ArrowDownRightBold', [
  'M7 7l10 10M17 8l0 9-9 0',
  '',
  2.75,
]);
