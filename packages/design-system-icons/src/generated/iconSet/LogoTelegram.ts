// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a paper plane as one unclosed line that starts at the inner fold, 15,10, and ends at
 * 12,15.
 */
export const LogoTelegram = createIconComponent(
  Stub,
  'LogoTelegram',
  'M15 10l-4 4 6 6 4-16-18 7 4 2 2 6 3-4',
);
