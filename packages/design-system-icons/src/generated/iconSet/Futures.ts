// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Leaves the calendar frame open between (11.8,21) and (19.01,11), giving that corner to the clock
 * circle centred on (18,18).
 */
export const Futures = createIconComponent(
  Stub,
  'Futures',
  'M11.8 21h-6.79a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v4M18 14v4h4M14 18a4 4 0 1 0 8 0 4 4 0 1 0-8 0M15 3v4M7 3v4M3 11h16',
);
