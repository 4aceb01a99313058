// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Splits the battery outline into two open halves, leaving gaps at the top and bottom so that the
 * central bolt has room.
 */
export const Energy = createIconComponent(
  Stub,
  'Energy',
  'M16 7h1a2 2 0 0 1 2 2v.5a.5 .5 0 0 0 .5 .5 .5 .5 0 0 1 .5 .5v3a.5 .5 0 0 1-.5 .5 .5 .5 0 0 0-.5 .5v.5a2 2 0 0 1-2 2h-2M8 7h-2a2 2 0 0 0-2 2v6a2 2 0 0 0 2 2h1M12 8l-2 4h3l-2 4',
);
