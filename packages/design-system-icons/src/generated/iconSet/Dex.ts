// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two nodes in opposite corners, each with a rounded elbow arrow leaving it; the halves match
 * after a half turn.
 */
export const Dex = createIconComponent(
  Stub,
  'Dex',
  'M3 18a2 2 0 1 0 4 0 2 2 0 1 0-4 0M17 6a2 2 0 1 0 4 0 2 2 0 1 0-4 0M19 8v5a5 5 0 0 1-5 5h-3l3-3m0 6l-3-3M5 16v-5a5 5 0 0 1 5-5h3l-3-3m0 6l3-3',
);
