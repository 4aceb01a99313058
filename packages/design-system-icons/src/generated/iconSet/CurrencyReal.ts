// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * An R beside a dollar sign; the R is one continuous stroke, with the leg curving out of the bowl.
 */
export const CurrencyReal = createIconComponent(
  Stub,
  'CurrencyReal',
  'M21 6h-4a3 3 0 0 0 0 6h1a3 3 0 0 1 0 6h-4M4 18v-12h3a3 3 0 1 1 0 6h-3c5.5 0 5 4 6 6M18 6v-2M17 20v-2',
);
