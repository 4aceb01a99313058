// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two candles above four volume bars, which all start at y=21 and rise 2, 4, 3 and 5 units.
 */
export const CandleVolume = createIconComponent(
  Stub,
  'CandleVolume',
  'M5 6h4v5h-4zM7 3v3M7 11v2M15 4h4v5h-4zM17 2v2M17 9v2M4 21v-2M9.3 21v-4M14.7 21v-3M20 21v-5',
);
