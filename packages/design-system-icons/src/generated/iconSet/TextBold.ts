// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a letter B whose lower bowl reaches one unit further right than the upper.
 */
export const TextBold = createIconComponent(
  Stub,
  'TextBold',
  'M7 5h6a3.5 3.5 0 0 1 0 7h-6l0-7M13 12h1a3.5 3.5 0 0 1 0 7h-7v-7',
);
