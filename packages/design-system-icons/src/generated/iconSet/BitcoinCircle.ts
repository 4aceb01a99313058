// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * In "v10-9" the second number repeats the command: the line goes down from 7 to 17, then back up
 * to 8.
 */
export const BitcoinCircle = createIconComponent(
  Stub,
  'BitcoinCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M9 8h4.09c1.06 0 1.91 .9 1.91 2s-.85 2-1.91 2c1.06 0 1.91 .9 1.91 2s-.85 2-1.91 2h-4.09M10 12h4M10 7v10-9M13 7v1M13 16v1',
);
