// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The lower edge is the upper one moved down by 13, the length of the three upright lines.
 */
export const Book = createIconComponent(
  Stub,
  'Book',
  'M3 19a9 9 0 0 1 9 0 9 9 0 0 1 9 0M3 6a9 9 0 0 1 9 0 9 9 0 0 1 9 0M3 6l0 13M12 6l0 13M21 6l0 13',
);
