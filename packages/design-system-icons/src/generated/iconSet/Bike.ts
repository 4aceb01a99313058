// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The wheels have radius 3 around 5 18 and 19 18; the last circle, of radius 2, is the rider's
 * head.
 */
export const Bike = createIconComponent(
  Stub,
  'Bike',
  'M2 18a3 3 0 1 0 6 0 3 3 0 0 0-6 0M16 18a3 3 0 1 0 6 0 3 3 0 0 0-6 0M12 19v-4l-3-3 5-4 2 3h3M13.01 5a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
);
