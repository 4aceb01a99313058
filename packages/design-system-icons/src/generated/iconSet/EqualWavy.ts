// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Repeats one wave at y 8.5 and y 15.5, so a change to either curve must be copied to the other to
 * keep them parallel.
 */
export const EqualWavy = createIconComponent(
  Stub,
  'EqualWavy',
  'M4 8.5c0-1.66 1.59-3 3.56-3 1.96 0 3.11 1.5 4.44 3 1.33 1.5 2.48 3 4.44 3s3.56-1.34 3.56-3M4 15.5c0-1.66 1.59-3 3.56-3 1.96 0 3.11 1.5 4.44 3 1.33 1.5 2.48 3 4.44 3s3.56-1.34 3.56-3',
);
