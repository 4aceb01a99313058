// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Builds two lower boxes and a lid, leaving x 11 to 13 unfilled as ribbon and cutting out the bow
 * loops; a move after z counts from the closed subpath's start, so reordering the pieces shifts
 * them.
 */
export const GiftFilled = createIconComponent(Stub, 'GiftFilled', [
  '',
  'M11 14v8h-4a3 3 0 0 1-3-3v-4a1 1 0 0 1 1-1h6zm8 0a1 1 0 0 1 1 1v4a3 3 0 0 1-3 3h-4v-8h6zm-2.5-12a3.5 3.5 0 0 1 3.16 5h.34a2 2 0 0 1 2 2v1a2 2 0 0 1-2 2h-7v-5h-2v5h-7a2 2 0 0 1-2-2v-1a2 2 0 0 1 2-2h.34a3.49 3.49 0 0 1-.34-1.5c0-1.93 1.57-3.5 3.48-3.5 1.76-.03 3.31 1.09 4.38 2.93l.14 .24c1.03-1.91 2.56-3.11 4.29-3.17l.21 0zm-9 2a1.5 1.5 0 0 0 0 3h3.14c-.74-1.9-1.95-3.02-3.14-3zm8.98 0c-1.18-.02-2.38 1.1-3.13 3h3.14a1.5 1.5 0 1 0-.02-3z',
]);
