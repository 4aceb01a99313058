// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws an open swirl inside a radius-9 circle centred on 12,12; the swirl is left unclosed, so
 * its two ends stay apart.
 */
export const LogoDebian = createIconComponent(
  Stub,
  'LogoDebian',
  'M12 17c-2.4-.94-4-3.15-4-5.63 0-2.19 1.04-3.14 1.6-3.59 2.65-2.13 6.4-.27 6.4 3.23 0 2.5-2.9 2.12-3.5 1.5-.59-.62-1-1.5-.5-2.5M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0',
);
