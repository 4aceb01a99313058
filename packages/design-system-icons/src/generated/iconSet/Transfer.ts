// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Stacks two full-width arrows, the upper pointing right and the lower pointing left.
 */
export const Transfer = createIconComponent(
  Stub,
  'Transfer',
  'M21 7l-18 0M18 10l3-3-3-3M6 20l-3-3 3-3M3 17l18 0',
);
