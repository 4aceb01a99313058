// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a terminal window: a rounded frame holding a prompt chevron and a short cursor line from x
 * 13 to 16.
 */
export const LogoLinux = createIconComponent(
  Stub,
  'LogoLinux',
  'M8 9l3 3-3 3M13 15l3 0M3 6a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2l0-12',
);
