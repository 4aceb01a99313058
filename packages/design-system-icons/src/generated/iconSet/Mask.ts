// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two theatre masks, the right one smiling and the left one frowning; the left outline is
 * unclosed, stopping where the right mask overlaps it, so moving either needs its ends rechecked.
 */
export const Mask = createIconComponent(
  Stub,
  'Mask',
  'M13.19 9h6.62a2 2 0 0 1 1.99 2.18l-.57 6.18a4 4 0 0 1-3.98 3.64h-1.5a4 4 0 0 1-3.98-3.63l-.57-6.18a2 2 0 0 1 1.99-2.18M15 13h.01M18 13h.01M15 16.5c1 .67 2 .67 3 0M8.63 15.98a4.04 4.04 0 0 1-.38 .02h-1.5a4 4 0 0 1-3.98-3.63l-.57-6.18a2 2 0 0 1 1.99-2.18h6.62a2 2 0 0 1 2 2M6 8h.01M9 8h.01M6 12c.76-.51 1.53-.63 2.29-.36',
);
