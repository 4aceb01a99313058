// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Leaves the shield outline open at the lower right, where a small cross centred on (19.5,19.5)
 * takes the space.
 */
export const ShieldCross = createIconComponent(
  Stub,
  'ShieldCross',
  'M13.25 20.6c-.41 .16-.83 .29-1.25 .4a12 12 0 0 1-8.5-15 12 12 0 0 0 8.5-3 12 12 0 0 0 8.5 3 12 12 0 0 1-.19 7.36M22 22l-5-5M17 22l5-5',
);
