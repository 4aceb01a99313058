// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Brings the area outline back to (4,15), which leaves it 4 units above the separate baseline at y
 * 19.
 */
export const LineChartArea = createIconComponent(
  Stub,
  'LineChartArea',
  'M4 19l16 0M4 15l4-6 4 2 4-5 4 4 0 5-16 0',
);
