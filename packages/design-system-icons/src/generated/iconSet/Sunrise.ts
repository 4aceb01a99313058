// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a half sun over a ground line, with four rays and an arrow pointing up above.
 */
export const Sunrise = createIconComponent(
  Stub,
  'Sunrise',
  'M3 17h1m16 0h1m-15.4-6.4l.7 .7m12.1-.7l-.7 .7m-9.7 5.7a4 4 0 0 1 8 0M3 21l18 0M12 9v-6l3 3m-6 0l3-3',
);
