// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Rests the horse's head on the base at y 16, where the neck spans x 7.93 to 15.89 against a base
 * top of 8 to 16.
 */
export const Knight = createIconComponent(
  Stub,
  'Knight',
  'M8 16l-1.45 .72a1 1 0 0 0-.55 .89v2.38h12v-2.38a1 1 0 0 0-.55-.89l-1.45-.72h-8M9 3l1 3-3.49 2.15a1 1 0 0 0 .52 1.85h2.97l-2.07 6h7.96l.11-5c0-3-1.09-5.98-4-7-1.94-.68-2.94-1.01-3-1',
);
