// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a diagonal wand with a line marking off its tip, plus two four-pointed sparkles built from
 * inward-curving radius-2 arcs.
 */
export const MagicWand = createIconComponent(
  Stub,
  'MagicWand',
  'M6 21l15-15-3-3-15 15 3 3M15 6l3 3M9 3a2 2 0 0 0 2 2 2 2 0 0 0-2 2 2 2 0 0 0-2-2 2 2 0 0 0 2-2M19 13a2 2 0 0 0 2 2 2 2 0 0 0-2 2 2 2 0 0 0-2-2 2 2 0 0 0 2-2',
);
