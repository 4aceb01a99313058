// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws an oval speech bubble without text lines, as one outline that starts and ends near the
 * tail tip at 3,20.
 */
export const MessageEmpty = createIconComponent(
  Stub,
  'MessageEmpty',
  'M3 20l1.3-3.9c-2.32-3.44-1.43-7.87 2.1-10.37 3.53-2.5 8.59-2.3 11.85 .48 3.26 2.78 3.7 7.27 1.03 10.5-2.67 3.24-7.61 4.22-11.57 2.29l-4.7 1',
);
