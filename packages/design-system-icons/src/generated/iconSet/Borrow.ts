// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two offset, overlapping cards, the rear ones left open where covered, with a left-pointing
 * arrow at lower right.
 */
export const Borrow = createIconComponent(
  Stub,
  'Borrow',
  'M7 15h-3a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v3M12 19h-4a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v2.5M15.91 13.42a2 2 0 1 0-2.45 2.51M16 19h6M19 16l-3 3 3 3',
);
