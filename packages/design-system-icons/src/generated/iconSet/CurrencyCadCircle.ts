// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * CurrencyCad's glyphs at 0.6 scale inside a ring: the C's radius drops from 6 to 3.6, with 1.5
 * passed third.
 */
export const CurrencyCadCircle = createIconComponent(Stub, 'CurrencyCadCircle', [
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M17.4 8.4h-2.4a1.8 1.8 0 0 0 0 3.6h.6a1.8 1.8 0 0 1 0 3.6h-2.4M10.8 15.6h-.6a3.6 3.6 0 1 1 0-7.2h.6M15 16.8v-1.2M15.6 8.4v-1.2',
  '',
  1.5,
]);
