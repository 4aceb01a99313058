// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A target with a dart. Both outer rings are open at upper right, where the dart enters towards
 * the centre.
 */
export const CustomOrders = createIconComponent(
  Stub,
  'CustomOrders',
  'M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0M12 7a5 5 0 1 0 5 5M13 3.06a9 9 0 1 0 7.94 7.95M15 6v3h3l3-3h-3v-3l-3 3M15 9l-3 3',
);
