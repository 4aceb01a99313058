// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * An open elliptical arc, taller than wide, with two bars that extend past its left side.
 */
export const CurrencyEur = createIconComponent(
  Stub,
  'CurrencyEur',
  'M17.2 7a6 7 0 1 0 0 10M13 10h-8m0 4h8',
);
