// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a window in perspective, its right edge taller than its left, divided into four panes by
 * lines crossing at 12,12.
 */
export const LogoWindows = createIconComponent(
  Stub,
  'LogoWindows',
  'M17.8 20l-12-1.5c-1-.1-1.8-.9-1.8-1.9v-9.2c0-1 .8-1.8 1.8-1.9l12-1.5c1.2-.1 2.2 .8 2.2 1.9v12.1c0 1.2-1.1 2.1-2.2 1.9l0 .1M12 5l0 14M4 12l16 0',
);
