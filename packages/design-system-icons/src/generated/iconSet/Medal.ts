// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws three ribbon lines above a five-pointed star; the ribbons are chained by relative moves,
 * so shifting one shifts those after it.
 */
export const Medal = createIconComponent(
  Stub,
  'Medal',
  'M12 4v3m-4-3v6m8-6v6M12 18.5l-3 1.5 .5-3.5-2-2 3-.5 1.5-3 1.5 3 3 .5-2 2 .5 3.5-3-1.5',
);
