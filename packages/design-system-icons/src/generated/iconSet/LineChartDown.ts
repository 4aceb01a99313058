// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Turns the arrowhead's corner at (21,17), the point where the falling line ends, so both must
 * move together.
 */
export const LineChartDown = createIconComponent(
  Stub,
  'LineChartDown',
  'M3 7l6 6 4-4 8 8M21 10l0 7-7 0',
);
