// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Cuts a 5-unit-wide notch into the solid tray so that the arrow from the first string stands
 * clear.
 */
export const ShareFilled = createIconComponent(Stub, 'ShareFilled', [
  'M12 14v-11M9 6l3-3l3 3',
  'M7 8h2.5v6a2.5 2.5 0 0 0 5 0v-6h2.5a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-10a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3z',
]);
