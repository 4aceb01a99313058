// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Layers an open trend line over an area outline that returns to (4,19) without a close command.
 */
export const EarnChart = createIconComponent(
  Stub,
  'EarnChart',
  'M4 19l4-6 4 2 4-5 4 4 0 5-16 0M4 12l3-4 4 2 5-6 4 4',
);
