// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Outlines a slice of bread in one stroke that runs back to its start near (18, 4).
 */
export const Bread = createIconComponent(
  Stub,
  'Bread',
  'M18 4a3 3 0 0 1 2 5.24v8.77a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2v-8.76a3 3 0 0 1 1.82-5.23h12.18v0',
);
