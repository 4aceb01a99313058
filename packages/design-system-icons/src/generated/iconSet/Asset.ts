// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The circle and the diamond are separate entries, both centred on 12 12.
 */
export const Asset = createIconComponent(Stub, 'Asset', [
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0',
  'M12 7.5l4.5 4.5l-4.5 4.5l-4.5-4.5z',
]);
