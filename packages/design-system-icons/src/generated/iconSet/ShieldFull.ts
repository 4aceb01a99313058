// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Outlines a solid shield from its top centre clockwise, using tiny segments to round the peak; z
 * closes the .01 gap left by the rounded steps.
 */
export const ShieldFull = createIconComponent(Stub, 'ShieldFull', [
  '',
  'M11.88 2.01l.11-.01 .12 .01 .06 .01 .06 .01 .11 .03a.99 .99 0 0 1 .22 .11l.1 .08 .26 .22a11 11 0 0 0 7.19 2.54l.34-.01a1 1 0 0 1 1 .72 13 13 0 0 1-9.21 16.25 1 1 0 0 1-.5 0 13 13 0 0 1-9.21-16.25 1 1 0 0 1 1-.72 11 11 0 0 0 7.53-2.53l.26-.22 .1-.07a.99 .99 0 0 1 .22-.11l.11-.03a.97 .97 0 0 1 .12-.02z',
]);
