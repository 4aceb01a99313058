// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The small m counts from the arc's end at 3.55 15, so the arrowhead moves with it.
 */
export const BackHistory = createIconComponent(
  Stub,
  'BackHistory',
  'M12 8l0 4 2 2M3.05 11a9 9 0 1 1 .5 4m-.5 5v-5h5',
);
