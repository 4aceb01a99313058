// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Gives the bottom sheet twice, within the first string and alone as the second, so both copies
 * must change together to line up.
 */
export const Layer1 = createIconComponent(Stub, 'Layer1', [
  'M4 8l8 4 8-4-8-4-8 4M12 16l-4-2-4 2 8 4 8-4-4-2-4 2M8 10l-4 2 4 2m8 0l4-2-4-2',
  'M12 16l-4-2-4 2 8 4 8-4-4-2-4 2',
]);
