// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a G as one outline, with an outer radius-9 arc and an inner radius-5.5 arc joined by the
 * crossbar.
 */
export const LogoGooglePay = createIconComponent(
  Stub,
  'LogoGooglePay',
  'M20.95 11a9 9 0 1 1-3.28-6l-2.65 2.39a5.5 5.5 0 1 0 2.12 6.61h-4.12v-3h7.95',
);
