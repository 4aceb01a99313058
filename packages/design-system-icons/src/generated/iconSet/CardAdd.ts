// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The card outline breaks off at (13, 19) and (21, 13) to make room for the plus.
 */
export const CardAdd = createIconComponent(
  Stub,
  'CardAdd',
  'M13 19h-7a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v5M3 10h18M16 19h6M19 16v6',
);
