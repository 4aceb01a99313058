// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Repeats the H of HoldexFilled, drawn clockwise inside an anticlockwise radius 10 disc so that it
 * is cut out as a hole.
 */
export const HoldexFilledCircle = createIconComponent(Stub, 'HoldexFilledCircle', [
  '',
  'M2 12a10 10 0 0 0 20 0a10 10 0 0 0-20 0zM8 8a1 1 0 0 1 2 0v3h4v-3a1 1 0 0 1 2 0v8a1 1 0 0 1-2 0v-3h-4v3a1 1 0 0 1-2 0z',
]);
