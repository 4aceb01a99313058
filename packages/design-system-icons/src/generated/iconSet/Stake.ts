// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Drops an arrow onto the upper of two stacked layers, its tip at (12,11).
 */
export const Stake = createIconComponent(
  Stub,
  'Stake',
  'M6 10l-2 1 8 4 8-4-2-1M4 15l8 4 8-4M12 4v7M15 8l-3 3-3-3',
);
