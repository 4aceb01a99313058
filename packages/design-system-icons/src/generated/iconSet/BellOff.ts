// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The outline breaks off at 7.27 7.29 and starts again at 17 17, both practically on the slash
 * from 3 3 to 21 21.
 */
export const BellOff = createIconComponent(
  Stub,
  'BellOff',
  'M9.35 5.35c.21-.13 .43-.25 .65-.35a2 2 0 1 1 4 0 7 7 0 0 1 4 6v3m-1 3h-13a4 4 0 0 0 2-3v-3a7 7 0 0 1 1.27-3.71M9 17v1a3 3 0 0 0 6 0v-1M3 3l18 18',
);
