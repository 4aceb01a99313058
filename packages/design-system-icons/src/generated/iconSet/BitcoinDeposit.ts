// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The letter is that of Bitcoin moved 4 to the left, which makes room for the arrow down to 18 17.
 */
export const BitcoinDeposit = createIconComponent(
  Stub,
  'BitcoinDeposit',
  'M2 6h8a3 3 0 0 1 0 6 3 3 0 0 1 0 6h-8M4 6l0 12M4 12l6 0M5 3l0 3M9 3l0 3M5 18l0 3M9 18l0 3M18 7v10M15.5 14.5l2.5 2.5l2.5-2.5',
);
