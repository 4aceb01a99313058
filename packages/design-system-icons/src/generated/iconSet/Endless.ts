// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Traces both loops as one continuous stroke that passes through (12,12) twice and ends where it
 * began, at (9.83,9.17).
 */
export const Endless = createIconComponent(
  Stub,
  'Endless',
  'M9.83 9.17a4 4 0 1 0 0 5.66 10 10 0 0 0 2.17-2.83 10 10 0 0 1 2.17-2.83 4 4 0 1 1 0 5.66 10 10 0 0 1-2.17-2.83 10 10 0 0 0-2.17-2.83',
);
