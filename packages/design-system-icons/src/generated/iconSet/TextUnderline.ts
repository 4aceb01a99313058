// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a U closed by a 5-unit arc, with a wider line beneath.
 */
export const TextUnderline = createIconComponent(
  Stub,
  'TextUnderline',
  'M7 5v5a5 5 0 0 0 10 0v-5M5 19h14',
);
