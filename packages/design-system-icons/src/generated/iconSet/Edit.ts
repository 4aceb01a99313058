// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Leaves the rounded sheet open at its upper right, between (7,7) and (17,17), where the diagonal
 * pencil crosses it.
 */
export const Edit = createIconComponent(
  Stub,
  'Edit',
  'M7 7h-1a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-1M20.39 6.59a2.1 2.1 0 0 0-2.97-2.97l-8.41 8.39v3h3l8.39-8.41M16 5l3 3',
);
