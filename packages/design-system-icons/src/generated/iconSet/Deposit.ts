// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A down arrow ending at y=15 inside a half circle bowl of radius 9.
 */
export const Deposit = createIconComponent(
  Stub,
  'Deposit',
  'M12 3v12M16 11l-4 4-4-4M3 12a9 9 0 0 0 18 0',
);
