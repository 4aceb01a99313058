// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Shirt outline in a single stroke; the neckline arc from (9, 4) to (15, 4) closes it without z.
 */
export const Clothes = createIconComponent(
  Stub,
  'Clothes',
  'M15 4l6 2v5h-3v8a1 1 0 0 1-1 1h-10a1 1 0 0 1-1-1v-8h-3v-5l6-2a3 3 0 0 0 6 0',
);
