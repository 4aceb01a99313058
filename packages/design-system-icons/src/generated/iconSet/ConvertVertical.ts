// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * An up arrow at x=7 beside a down arrow at x=17, both with 14-unit shafts.
 */
export const ConvertVertical = createIconComponent(
  Stub,
  'ConvertVertical',
  'M3 9l4-4 4 4m-4-4v14M21 15l-4 4-4-4m4 4v-14',
);
