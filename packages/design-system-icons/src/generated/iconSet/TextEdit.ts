// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a serifed A with a doubled right leg, its feet on y = 20.
 */
export const TextEdit = createIconComponent(
  Stub,
  'TextEdit',
  'M4 20l3 0M14 20l7 0M6.9 15l6.9 0M10.2 6.3l5.8 13.7M5 20l6-16 2 0 7 16',
);
