// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Forks one line at the left into two arrows; the branches mirror each other across y = 12, within
 * rounding.
 */
export const Split = createIconComponent(
  Stub,
  'Split',
  'M21 17h-5.4a5 5 0 0 1-4.1-2.13l-.51-.73a5 5 0 0 0-4.1-2.13h-3.9M21 7h-5.39a5 5 0 0 0-4.1 2.13l-.51 .73a5 5 0 0 1-4.1 2.13h-3.9M18 10l3-3-3-3M18 20l3-3-3-3',
);
