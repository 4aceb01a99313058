// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid card whose stripe is the empty band between the header, ending at y=8, and the body,
 * starting at y=10.
 */
export const CreditCardFiled = createIconComponent(Stub, 'CreditCardFiled', [
  '',
  'M22 10v6a4 4 0 0 1-4 4h-12a4 4 0 0 1-4-4v-6h20zm-14.99 4h-.01a1 1 0 1 0 .01 2 1 1 0 0 0 0-2m5.99 0h-2a1 1 0 0 0 0 2h2a1 1 0 0 0 0-2zm5-10a4 4 0 0 1 4 4h-20a4 4 0 0 1 4-4h12z',
]);
