// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a speech bubble with a cut lower-right corner, a tail reaching y 21, and two vertical bars
 * at x 12 and 16.
 */
export const LogoTwitch = createIconComponent(
  Stub,
  'LogoTwitch',
  'M4 5v11a1 1 0 0 0 1 1h2v4l4-4h5.58c.27 0 .52-.1 .71-.29l2.42-2.41c.19-.19 .29-.44 .29-.71v-8.59a1 1 0 0 0-1-1h-14a1 1 0 0 0-1 1l0 0M16 8l0 4M12 8l0 4',
);
