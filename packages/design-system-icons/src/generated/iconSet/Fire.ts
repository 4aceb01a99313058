// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Runs one chain of curves from (12,10.94) over the tip at (11,2), round the base and back to
 * within 0.01 of the start.
 */
export const Fire = createIconComponent(
  Stub,
  'Fire',
  'M12 10.94c2.33-3.31 .17-7.82-1-8.94 0 3.4-2.23 5.3-3.67 6.71-1.43 1.41-2.33 3.29-2.33 5.59 0 3.7 3.13 6.71 7 6.71 3.87 0 7-3 7-6.71 0-1.71-1.23-4.4-2.33-5.59-2.08 3.35-3.26 3.35-4.67 2.24',
);
