// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws four brackets with their corners turned inward at 9 and 15, each met by a diagonal from
 * the outside.
 */
export const Minimize = createIconComponent(
  Stub,
  'Minimize',
  'M5 9l4 0 0-4M3 3l6 6M5 15l4 0 0 4M3 21l6-6M19 9l-4 0 0-4M15 9l6-6M19 15l-4 0 0 4M15 15l6 6',
);
