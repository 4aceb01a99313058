// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Meets two radius 5 lobes at (12,6) and brings both straight sides to a point at (12,20).
 */
export const Heart = createIconComponent(
  Stub,
  'Heart',
  'M19.5 12.57l-7.5 7.43-7.5-7.43a5 5 0 1 1 7.5-6.57 5 5 0 1 1 7.5 6.57',
);
