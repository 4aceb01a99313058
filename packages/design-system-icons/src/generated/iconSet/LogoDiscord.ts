// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a game-controller-like face: two radius-1 eyes centred on 9,12 and 15,12, a head outline
 * left open at the bottom, and a separate curve from 7,16.5 to 17,16.5 beneath.
 */
export const LogoDiscord = createIconComponent(
  Stub,
  'LogoDiscord',
  'M8 12a1 1 0 1 0 2 0 1 1 0 0 0-2 0M14 12a1 1 0 1 0 2 0 1 1 0 0 0-2 0M15.5 17c0 1 1.5 3 2 3 1.5 0 2.83-1.67 3.5-3 .67-1.67 .5-5.83-1.5-11.5-1.46-1.01-3-1.34-4.5-1.5l-.97 1.92a11.91 11.91 0 0 0-4.05 0l-.97-1.92c-1.5 .16-3.04 .49-4.5 1.5-2 5.67-2.17 9.83-1.5 11.5 .67 1.33 2 3 3.5 3 .5 0 2-2 2-3M7 16.5c3.5 1 6.5 1 10 0',
);
