// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Bell and clapper stop at about x 12.5, and the right side at 18 12, clear of the plus around 19
 * 19.
 */
export const BellPlus = createIconComponent(
  Stub,
  'BellPlus',
  'M12.5 17h-8.5a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6 2 2 0 1 1 4 0 7 7 0 0 1 4 6v1M9 17v1a3 3 0 0 0 3.51 2.96M16 19h6M19 16v6',
);
