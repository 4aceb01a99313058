// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws an X from a slanted outlined bar and a thin diagonal, broken between 10.77,13.23 and
 * 13.23,10.77 where the bar crosses it.
 */
export const LogoX = createIconComponent(
  Stub,
  'LogoX',
  'M4 4l11.73 16h4.27l-11.73-16-4.27 0M4 20l6.77-6.77m2.46-2.46l6.77-6.77',
);
