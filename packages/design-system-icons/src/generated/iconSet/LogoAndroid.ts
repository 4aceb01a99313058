// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a robot: a domed body with antennae, arms at x 4 and 20, and legs at x 9 and 15.
 */
export const LogoAndroid = createIconComponent(
  Stub,
  'LogoAndroid',
  'M4 10l0 6M20 10l0 6M7 9h10v8a1 1 0 0 1-1 1h-8a1 1 0 0 1-1-1v-8a5 5 0 0 1 10 0M8 3l1 2M16 3l-1 2M9 18l0 3M15 18l0 3',
);
