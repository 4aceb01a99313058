// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Ends the page outline at (12,21) and (19,12.5), so that the open corner holds the lens centred
 * on (16.5,17.5).
 */
export const FileSearch = createIconComponent(
  Stub,
  'FileSearch',
  'M14 3v4a1 1 0 0 0 1 1h4M12 21h-5a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2h7l5 5v4.5M14 17.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0M18.5 19.5l2.5 2.5',
);
