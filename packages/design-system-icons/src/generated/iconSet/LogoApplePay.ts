// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws an apple with a bite in its right side; the leaf is a separate subpath of two radius-2
 * arcs between 12,4 and 14,2, so it can move on its own.
 */
export const LogoApplePay = createIconComponent(
  Stub,
  'LogoApplePay',
  'M8.29 7.01c-3.22 0-4.29 3.23-4.29 5.92 0 3.23 2.14 8.07 4.29 8.07 1.17-.05 1.8-.54 3.21-.54 1.41 0 1.61 .54 3.21 .54s4.29-3.23 4.29-5.38c-.03-.01-2.65-.43-2.68-3.23-.02-2.33 2.59-3.18 2.68-3.23-1.1-1.61-3.16-2.11-3.75-2.15-1.53-.12-3.03 1.08-3.75 1.08-.73 0-2.04-1.08-3.21-1.08M12 4a2 2 0 0 0 2-2 2 2 0 0 0-2 2',
);
