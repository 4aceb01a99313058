// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Outlines a paper plane with its nose at (21,3); the fold runs back to (10,14).
 */
export const Send = createIconComponent(
  Stub,
  'Send',
  'M10 14l11-11M21 3l-6.5 18a.55 .55 0 0 1-1 0l-3.5-7-7-3.5a.55 .55 0 0 1 0-1l18-6.5',
);
