// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The shaft ends at 7 17, which is also the corner of the head.
 */
export const ArrowDownLeft = createIconComponent(
  Stub,
  'ArrowDownLeft',
  'M17 7l-10 10M16 17l-9 0 0-9',
);
