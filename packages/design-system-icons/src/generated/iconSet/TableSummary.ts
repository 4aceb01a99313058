// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a summation sign with short serifs, its inner point at the centre (12,12).
 */
export const TableSummary = createIconComponent(
  Stub,
  'TableSummary',
  'M18 16v2a1 1 0 0 1-1 1h-11l6-7-6-7h11a1 1 0 0 1 1 1v2',
);
