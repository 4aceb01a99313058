// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Gives the middle sheet twice, within the first string and alone as the second, so both copies
 * must change together to line up.
 */
export const Layer2 = createIconComponent(Stub, 'Layer2', [
  'M16 10l4-2-8-4-8 4 4 2M12 12l-4-2-4 2 8 4 8-4-4-2-4 2M8 14l-4 2 8 4 8-4-4-2',
  'M12 12l-4-2-4 2 8 4 8-4-4-2-4 2',
]);
