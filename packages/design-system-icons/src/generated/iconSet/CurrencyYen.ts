// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two arms meet the stem at (12, 12), with crossbars below at y=13 and y=17.
 */
export const CurrencyYen = createIconComponent(
  Stub,
  'CurrencyYen',
  'M12 19v-7l-5-7m10 0l-5 7M8 17l8 0M8 13l8 0',
);
