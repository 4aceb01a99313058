// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A mast whose legs meet at the central dot, under two signal arcs of radius 5 and 9, open below.
 */
export const Depin = createIconComponent(
  Stub,
  'Depin',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0M16.62 13.92a5 5 0 1 0-9.23 0M20.31 15.47a9 9 0 1 0-16.61 0M9 21l3-9 3 9M10 19h4',
);
