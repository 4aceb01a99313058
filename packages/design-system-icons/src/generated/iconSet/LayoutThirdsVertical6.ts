// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Rules three rows at y 9.3 and 14.7 and halves them all at x 12, giving six cells 8 units wide.
 */
export const LayoutThirdsVertical6 = createIconComponent(
  Stub,
  'LayoutThirdsVertical6',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2zM12 4v16M4 9.3h16M4 14.7h16',
);
