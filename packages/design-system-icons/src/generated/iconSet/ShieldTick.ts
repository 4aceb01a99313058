// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Stops the shield outline at (20.41,13.06), leaving the lower right open for a tick below it.
 */
export const ShieldTick = createIconComponent(
  Stub,
  'ShieldTick',
  'M11.46 20.85a12 12 0 0 1-7.96-14.85 12 12 0 0 0 8.5-3 12 12 0 0 0 8.5 3 12 12 0 0 1-.09 7.06M15 19l2 2 4-4',
);
