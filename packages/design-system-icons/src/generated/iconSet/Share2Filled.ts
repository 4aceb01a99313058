// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Keeps the two connecting lines in the first string and the three 4-unit discs they join in the
 * second.
 */
export const Share2Filled = createIconComponent(Stub, 'Share2Filled', [
  'M8.7 10.7l6.6-3.4M8.7 13.3l6.6 3.4',
  'M2 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0zM14 6a4 4 0 1 0 8 0a4 4 0 1 0-8 0zM14 18a4 4 0 1 0 8 0a4 4 0 1 0-8 0z',
]);
