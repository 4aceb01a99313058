// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws two crossing arrows; one line breaks between (13,8) and (9,16) so the other appears to
 * pass over.
 */
export const Shuffle = createIconComponent(
  Stub,
  'Shuffle',
  'M18 4l3 3-3 3M18 20l3-3-3-3M3 7h3a5 5 0 0 1 5 5 5 5 0 0 0 5 5h5M21 7h-5a4.98 4.98 0 0 0-3 1m-4 8a4.98 4.98 0 0 1-3 1h-3',
);
