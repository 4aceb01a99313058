// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * One line, symmetric about y 12, that comes back to its start at 16 10 without a z.
 */
export const Airplane = createIconComponent(
  Stub,
  'Airplane',
  'M16 10h4a2 2 0 0 1 0 4h-4l-4 7h-3l2-7h-4l-2 2h-3l2-4-2-4h3l2 2h4l-2-7h3l4 7',
);
