// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a closed shield holding two bars on the baseline y = 15, 1.5 and 4 units tall.
 */
export const ShieldLevel2 = createIconComponent(
  Stub,
  'ShieldLevel2',
  'M12 3a12 12 0 0 0 8.5 3 12 12 0 0 1-8.5 15 12 12 0 0 1-8.5-15 12 12 0 0 0 8.5-3M8.5 15v-1.5M12 15v-4',
);
