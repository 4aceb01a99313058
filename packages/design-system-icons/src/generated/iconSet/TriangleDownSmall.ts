// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a small solid triangle pointing down. One curve rounds the top right corner, while a run
 * of very short lines rounds the top left.
 */
export const TriangleDownSmall = createIconComponent(Stub, 'TriangleDownSmall', [
  '',
  'M16.2 9.9c.6 0 .91 .69 .55 1.13l-.06 .06-4.2 4.2a.7 .7 0 0 1-.92 .06l-.06-.06-4.2-4.2-.06-.06-.03-.06-.03-.07-.01-.03-.02-.05-.02-.08-.01-.03-.01-.04 0-.04v-.08l.01-.04 .01-.04 .01-.03 .02-.08 .02-.05 .05-.09 .05-.06 .05-.06 .06-.06 .06-.03 .07-.03 .03-.01 .05-.02 .08-.02 .03-.01 .04-.01 .04 0 8.44 0z',
]);
