// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Starts and ends the walls at (5,12) and (19,12), exactly where the roof stroke begins and
 * finishes.
 */
export const Home = createIconComponent(
  Stub,
  'Home',
  'M5 12l-2 0 9-9 9 9-2 0M5 12v7a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-7M9 21v-6a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v6',
);
