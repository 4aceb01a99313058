// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Outlined card face with a 3 by 2.5 chip and two dashes at y=15.5, four and two units long.
 */
export const CreditCardFront = createIconComponent(
  Stub,
  'CreditCardFront',
  'M3 8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3zM7 9h3v2.5h-3zM7 15.5h4M15 15.5h2',
);
