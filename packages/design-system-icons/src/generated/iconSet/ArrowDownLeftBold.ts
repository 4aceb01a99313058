// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Has the same path as ArrowDownLeft; the two must be changed together to stay alike.
 */
export const ArrowDownLeftBold = createIconComponent(Stub, 'ArrowDownLeftBold', [
  'M17 7l-10 10M16 17l-9 0 0-9',
  '',
  2.75,
]);
