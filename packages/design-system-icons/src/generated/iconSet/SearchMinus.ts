// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a 7-unit lens centred on (10,10), a minus bar inside and a diagonal handle.
 */
export const SearchMinus = createIconComponent(
  Stub,
  'SearchMinus',
  'M3 10a7 7 0 1 0 14 0 7 7 0 1 0-14 0M7 10l6 0M21 21l-6-6',
);
