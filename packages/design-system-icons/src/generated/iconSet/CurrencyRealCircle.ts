// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * CurrencyReal's glyphs at 0.6 scale inside a ring: the R's 12-unit stem becomes 7.2, with 1.5 as
 * the third array entry.
 */
export const CurrencyRealCircle = createIconComponent(Stub, 'CurrencyRealCircle', [
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M17.4 8.4h-2.4a1.8 1.8 0 0 0 0 3.6h.6a1.8 1.8 0 0 1 0 3.6h-2.4M7.2 15.6v-7.2h1.8a1.8 1.8 0 1 1 0 3.6h-1.8c3.3 0 3 2.4 3.6 3.6M15.6 8.4v-1.2M15 16.8v-1.2',
  '',
  1.5,
]);
