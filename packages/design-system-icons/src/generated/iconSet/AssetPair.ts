// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The large arc stops at 16.8 11.8, leaving room for the small circle around 17.5 17.5.
 */
export const AssetPair = createIconComponent(
  Stub,
  'AssetPair',
  'M11.8 16.8a7 7 0 1 1 5-5M14 17.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0',
);
