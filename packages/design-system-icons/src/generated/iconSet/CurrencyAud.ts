// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * An A beside a dollar sign; the dollar's bar is two short stubs, so the S stays clear inside.
 */
export const CurrencyAud = createIconComponent(
  Stub,
  'CurrencyAud',
  'M3 18l3.28-11.48a.75 .75 0 0 1 1.44 0l3.28 11.48M21 6h-4a3 3 0 0 0 0 6h1a3 3 0 0 1 0 6h-4M17 20v-2M18 6v-2M4.5 14h5',
);
