// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two 6 by 8 candle bodies stay empty inside because their wicks stop at the edges.
 */
export const CandleChartHollow = createIconComponent(
  Stub,
  'CandleChartHollow',
  'M4 8h6v8h-6zM7 4v4M7 16v4M14 6h6v8h-6zM17 3v3M17 14v5',
);
