// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * CurrencyAud's glyphs at 0.6 scale inside a ring, for example S radius 3 to 1.8, with 1.5 as
 * third array entry.
 */
export const CurrencyAudCircle = createIconComponent(Stub, 'CurrencyAudCircle', [
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M6.6 15.6l1.97-6.89a.45 .45 0 0 1 .86 0l1.97 6.89M17.4 8.4h-2.4a1.8 1.8 0 0 0 0 3.6h.6a1.8 1.8 0 0 1 0 3.6h-2.4M15 16.8v-1.2M15.6 8.4v-1.2M7.5 13.2h3',
  '',
  1.5,
]);
