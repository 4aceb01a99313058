// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Symmetric about x 12: walls at 4 and 20, columns at 8, 12 and 16, roof peak at 12 3.
 */
export const Bank = createIconComponent(
  Stub,
  'Bank',
  'M3 21l18 0M3 10l18 0M5 6l7-3 7 3M4 10l0 11M20 10l0 11M8 14l0 3M12 14l0 3M16 14l0 3',
);
