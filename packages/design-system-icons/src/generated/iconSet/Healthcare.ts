// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Ends the tube at (20,12), the lowest point of the chest piece circle centred on (20,10), so the
 * two must move together.
 */
export const Healthcare = createIconComponent(
  Stub,
  'Healthcare',
  'M6 4h-1a2 2 0 0 0-2 2v3.5a5.5 5.5 0 0 0 11 0v-3.5a2 2 0 0 0-2-2h-1M8 15a6 6 0 1 0 12 0v-3M11 3v2M6 3v2M18 10a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
);
