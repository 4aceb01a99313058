// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Joins both axes in one stroke with a radius 2 corner and starts the trend line inside it at
 * (8,15).
 */
export const LineChartAxis = createIconComponent(
  Stub,
  'LineChartAxis',
  'M4 4v14a2 2 0 0 0 2 2h14M8 15l3.5-4.5l3.5 3l5-6.5',
);
