// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Marks the baseline at y 20 with four 0.01 long lines about 5.3 apart, which show as dots under
 * round caps.
 */
export const LineChartBaseline = createIconComponent(
  Stub,
  'LineChartBaseline',
  'M3 14l5-6l5 4.5l8-8.5M4 20h.01M9.3 20h.01M14.7 20h.01M20 20h.01',
);
