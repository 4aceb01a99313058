// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Three square-cornered candles climb from left to right, body tops at y=14, 9.5 and 5, with
 * two-unit wicks.
 */
export const CandleChartHeikin = createIconComponent(
  Stub,
  'CandleChartHeikin',
  'M4 14h4v4h-4zM6 12v2M6 18v2M10 9.5h4v5h-4zM12 7.5v2M12 14.5v2M16 5h4v5h-4zM18 3v2M18 10v2',
);
