// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Three rounded candles with wicks at x=6, 12 and 18. Each wick is split above and below its body,
 * so no line crosses the inside.
 */
export const CandleChart = createIconComponent(
  Stub,
  'CandleChart',
  'M4 7a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-3M6 4l0 2M6 11l0 9M10 15a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-3M12 4l0 10M12 19l0 1M16 6a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-4M18 4l0 1M18 11l0 9',
);
