// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a person beside a diagonal key; the shoulder line stops at 15,15, which leaves the
 * lower-right corner free for the key.
 */
export const Passkey = createIconComponent(
  Stub,
  'Passkey',
  'M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0M6 21v-2a4 4 0 0 1 4-4h5M18.5 18.5l-3.5 3.5-1.5-1.5M18.55 18.41a2 2 0 1 1 2.83-2.83 2 2 0 0 1-2.83 2.83M16 19l1 1',
);
