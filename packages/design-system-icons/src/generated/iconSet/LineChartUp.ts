// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Turns the arrowhead's corner at (21,7), the point where the rising line ends, so both must move
 * together.
 */
export const LineChartUp = createIconComponent(
  Stub,
  'LineChartUp',
  'M3 17l6-6 4 4 8-8M14 7l7 0 0 7',
);
