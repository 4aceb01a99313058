// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a map pin: a radius-3 circle centred on 12,11 inside a radius-8 head that narrows to a
 * rounded point.
 */
export const Pin = createIconComponent(
  Stub,
  'Pin',
  'M9 11a3 3 0 1 0 6 0 3 3 0 0 0-6 0M17.66 16.66l-4.24 4.24a2 2 0 0 1-2.83 0l-4.24-4.24a8 8 0 1 1 11.31 0',
);
