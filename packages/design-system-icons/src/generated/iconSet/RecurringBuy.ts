// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a calendar whose outline stops at 12.5,21 and 20,10, leaving the lower-right corner open
 * for a looping arrow that points right.
 */
export const RecurringBuy = createIconComponent(
  Stub,
  'RecurringBuy',
  'M12.5 21h-6.5a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v3M16 3v4M8 3v4M4 11h12M20 14l2 2h-3M20 18l2-2M19 16a3 3 0 1 0 2 5.24',
);
