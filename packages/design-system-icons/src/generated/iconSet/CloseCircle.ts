// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { drawCloseCircle } from '../../iconGenerator';

/**
 * A cross inside a ring, built with drawCloseCircle as first argument where the neighbouring icons
 * pass Stub.
 */
export const CloseCircle = createIconComponent(
  drawCloseCircle,
  'CloseCircle',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M15 9l-6 6M15 15l-6-6',
);
