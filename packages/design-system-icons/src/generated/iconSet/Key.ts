// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Cuts the teeth as two steps of 2 units, from about (4,17) to (8,13), along the shaft below the
 * rounded head; a 0.01 long line at (15,9) marks the hole.
 */
export const Key = createIconComponent(
  Stub,
  'Key',
  'M16.56 3.84l3.6 3.6a2.88 2.88 0 0 1 0 4.07l-2.64 2.64a2.88 2.88 0 0 1-4.07 0l-.3-.3-6.56 6.56a2 2 0 0 1-1.24 .58l-.17 .01h-1.17a1 1 0 0 1-.99-.88l-.01-.12v-1.17a2 2 0 0 1 .47-1.28l.12-.13 .41-.41h2v-2h2v-2l2.14-2.14-.3-.3a2.88 2.88 0 0 1 0-4.07l2.64-2.64a2.88 2.88 0 0 1 4.07 0M15 9h.01',
);
