// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A C of radius 6 beside a dollar sign whose bar shows only above and below.
 */
export const CurrencyCad = createIconComponent(
  Stub,
  'CurrencyCad',
  'M21 6h-4a3 3 0 0 0 0 6h1a3 3 0 0 1 0 6h-4M10 18h-1a6 6 0 1 1 0-12h1M17 20v-2M18 6v-2',
);
