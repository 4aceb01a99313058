// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a window with two tab edges; the second repeats the first's slant 6 units right and lands
 * on its baseline.
 */
export const Tabs = createIconComponent(
  Stub,
  'Tabs',
  'M3 7a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-10M6.36 5a2 2 0 0 1 1.96 1.61l.36 1.78a2 2 0 0 0 1.96 1.61h8.36a2 2 0 0 1 2 2M12.36 5a2 2 0 0 1 1.96 1.61l.36 1.78a2 2 0 0 0 1.96 1.61',
);
