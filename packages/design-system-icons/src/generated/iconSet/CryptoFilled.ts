// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid disc with a B-shaped coin sign cut out. Winding alternates from disc to sign to the sign's
 * two inner counters, so nonzero filling empties the sign but keeps the counters solid.
 */
export const CryptoFilled = createIconComponent(Stub, 'CryptoFilled', [
  '',
  'M17 3.34a10 10 0 1 1-15 8.66l.01-.32a10 10 0 0 1 15-8.34zm-4 2.66a1 1 0 0 0-1 1h-1a1 1 0 0 0-2 0 1 1 0 1 0 0 2v6a1 1 0 0 0 0 2c0 1.33 2 1.33 2 0h1a1 1 0 0 0 2 0v-.15c1.17-.39 2-1.53 2-2.85l0-.17a3.06 3.06 0 0 0-.73-1.83c.46-.53 .74-1.23 .74-2 0-1.32-.83-2.46-2-2.85v-.15a1 1 0 0 0-1-1zm.09 7c.49 0 .91 .44 .91 1s-.42 1-.91 1h-2.09v-2h2.09zm0-4c.49 0 .91 .44 .91 1 0 .52-.36 .94-.81 .99l-.1 .01h-2.09v-2h2.09z',
]);
