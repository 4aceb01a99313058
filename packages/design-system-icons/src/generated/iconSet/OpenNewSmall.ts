// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a box left open at its upper right, with an arrow leaving through the gap to its tip at
 * 17.6,6.4.
 */
export const OpenNewSmall = createIconComponent(
  Stub,
  'OpenNewSmall',
  'M12 7.8h-4.2a1.4 1.4 0 0 0-1.4 1.4v7a1.4 1.4 0 0 0 1.4 1.4h7a1.4 1.4 0 0 0 1.4-1.4v-4.2M11.3 12.7l6.3-6.3M14.1 6.4h3.5v3.5',
);
