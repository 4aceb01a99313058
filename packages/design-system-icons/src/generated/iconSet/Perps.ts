// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a zigzag line rising to an arrowhead at 21,3, and a second arrow pointing to 21,21.
 */
export const Perps = createIconComponent(
  Stub,
  'Perps',
  'M2 14l6-6 4 4 9-9M15 3h6v6M15 21h6v-6M21 21l-6-6',
);
