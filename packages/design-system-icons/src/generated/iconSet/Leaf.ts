// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Closes the blade at (9,18) with a final 0.01 step, and runs the stem from (5,21) up into it.
 */
export const Leaf = createIconComponent(
  Stub,
  'Leaf',
  'M5 21c.5-4.5 2.5-8 7-10M9 18c6.22 0 10.5-3.29 11-12v-2h-4.01c-9 0-11.99 4-12 9 0 1 0 3 2 5h3l.01 0',
);
