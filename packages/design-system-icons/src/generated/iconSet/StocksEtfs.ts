// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a rounded frame around a zigzag chart line running from (7,14) up to (17,12).
 */
export const StocksEtfs = createIconComponent(
  Stub,
  'StocksEtfs',
  'M4 18v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2M7 14l3-3 2 2 3-3 2 2',
);
