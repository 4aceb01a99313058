// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a tilted capsule, split across its middle by a line from 8.5,8.5 to 15.5,15.5.
 */
export const Pill = createIconComponent(
  Stub,
  'Pill',
  'M4.5 12.5l8-8a4.94 4.94 0 0 1 7 7l-8 8a4.94 4.94 0 0 1-7-7M8.5 8.5l7 7',
);
