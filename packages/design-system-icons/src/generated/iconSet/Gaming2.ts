// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Reaches the direction pad's upright by moving from (10,12) to (8,10), and uses 0.01 long lines
 * as button dots.
 */
export const Gaming2 = createIconComponent(
  Stub,
  'Gaming2',
  'M2 8a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2l0-8M6 12h4m-2-2v4M15 11l0 .01M18 13l0 .01',
);
