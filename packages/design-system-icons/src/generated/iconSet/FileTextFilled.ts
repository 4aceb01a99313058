// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Runs the three text bars anticlockwise inside a clockwise page outline, so either fill rule cuts
 * them out as holes; the folded corner is a separate triangle at the end.
 */
export const FileTextFilled = createIconComponent(Stub, 'FileTextFilled', [
  '',
  'M12 2l.12 .01a1 1 0 0 1 .88 .88l.01 .12v4l.01 .15a2 2 0 0 0 1.84 1.84l.16 .01h4l.12 .01a1 1 0 0 1 .88 .88l.01 .12v9a3 3 0 0 1-2.82 3l-.18 .01h-10a3 3 0 0 1-2.99-2.82l0-.18v-14a3 3 0 0 1 2.82-2.99l.18 0zm3 14h-6a1 1 0 0 0 0 2h6a1 1 0 0 0 0-2m0-4h-6a1 1 0 0 0 0 2h6a1 1 0 0 0 0-2m-5-4h-1a1 1 0 1 0 0 2h1a1 1 0 0 0 0-2M19 7h-4l0-4z',
]);
