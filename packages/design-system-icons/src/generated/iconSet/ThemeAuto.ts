// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Splits the icon along a diagonal: a partial sun with three rays at upper left, a crescent at
 * lower right.
 */
export const ThemeAuto = createIconComponent(
  Stub,
  'ThemeAuto',
  'M9.17 14.83a4 4 0 1 1 5.66-5.66M11.29 12.71l.17 .25a7.5 7.5 0 0 0 8.85 2.49 9 9 0 0 1-14.67 2.91M3 12h1M12 3v1M5.6 5.6l.7 .7M3 21l18-18',
);
