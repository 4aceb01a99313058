// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Three outlined circles of radius 4 form a triangle, centred at (12, 7), (6.5, 17) and (17.5,
 * 17).
 */
export const Bundles = createIconComponent(
  Stub,
  'Bundles',
  'M8 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0M2.5 17a4 4 0 1 0 8 0 4 4 0 1 0-8 0M13.5 17a4 4 0 1 0 8 0 4 4 0 1 0-8 0',
);
