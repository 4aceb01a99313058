// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two closed shapes: the clapper, whose flat top lies at y 19, and the bell, whose base lies at
 * about y 18. The gap of 1 between them keeps them apart when filled.
 */
export const BellFilled = createIconComponent(Stub, 'BellFilled', [
  '',
  'M14.24 19c.87 0 1.32 1.02 .75 1.67a3.99 3.99 0 0 1-2.98 1.33 3.99 3.99 0 0 1-2.98-1.33c-.55-.62-.16-1.58 .63-1.66l.11-.01h4.47zM12 2c1.36 0 2.51 .9 2.88 2.14l.05 .17 .01 .04a8.01 8.01 0 0 1 4.02 6.07l.03 .29 .02 .29v2.93l.02 .14a3 3 0 0 0 1.14 1.85l.17 .12 .16 .1c.86 .49 .56 1.77-.38 1.86l-.12 .01h-16c-1.03 0-1.39-1.36-.49-1.87a3 3 0 0 0 1.47-2.06l.02-.14 0-2.97a8 8 0 0 1 3.82-6.45l.25-.15 .01-.04a3 3 0 0 1 2.56-2.29l.18-.02 .18 0z',
]);
