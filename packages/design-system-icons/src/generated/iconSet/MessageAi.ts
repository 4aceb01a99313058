// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a speech bubble with two text lines; its outline stops at 21,12.01 and 12.01,20.99,
 * leaving the lower-right corner open for a sparkle centred on 19,19.
 */
export const MessageAi = createIconComponent(
  Stub,
  'MessageAi',
  'M8 9h8M8 13h6M12.01 20.99l-.01 .01-3-3h-3c-1.66 0-3-1.34-3-3v-8c0-1.66 1.34-3 3-3h12c1.66 0 3 1.34 3 3v5.01M19 22.5a4.75 4.75 0 0 1 3.5-3.5 4.75 4.75 0 0 1-3.5-3.5 4.75 4.75 0 0 1-3.5 3.5 4.75 4.75 0 0 1 3.5 3.5',
);
