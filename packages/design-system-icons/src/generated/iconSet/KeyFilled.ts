// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Cuts the hole near (15,9) by running it anticlockwise inside a clockwise outline; its move is
 * relative to the outline's last point, so an edit that changes the sum of the outline's offsets
 * also moves the hole.
 */
export const KeyFilled = createIconComponent(Stub, 'KeyFilled', [
  '',
  'M14.52 2c1.03 0 2.02 .41 2.74 1.14l3.6 3.6a3.88 3.88 0 0 1 0 5.48l-2.64 2.64a3.88 3.88 0 0 1-4.94 .45l-.1-.08-5.88 5.88a3 3 0 0 1-1.68 .84l-.22 .03-.22 .01h-1.17c-1.01 0-1.87-.76-1.99-1.82l-.01-.18v-1.17c0-.7 .25-1.39 .73-1.96l.15-.16 .41-.41a1 1 0 0 1 .71-.29h1v-1a1 1 0 0 1 .88-.99l.12-.01h1v-1a1 1 0 0 1 .21-.61l.09-.1 1.47-1.47-.08-.1a3.9 3.9 0 0 1-.68-1.96l-.01-.24c0-1.03 .41-2.01 1.14-2.74l2.64-2.64a3.88 3.88 0 0 1 2.74-1.14m.5 5h-.02a2 2 0 1 0 0 4h.02a2 2 0 1 0 0-4',
]);
