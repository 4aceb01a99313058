// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Spends its many tiny offsets on rounding the tip near (13,2), while the long runs, v6h5 down one
 * side and v-6h-5 up the other, shape the bolt; each offset builds on the last, so altering one
 * shifts the points after it.
 */
export const LightningFilled = createIconComponent(Stub, 'LightningFilled', [
  '',
  'M13 2l.02 0 .02 0 .08 .01 .01 0h.01l.04 .01 .05 .01 .02 .01 .01 0 .03 .01 .05 .01 .02 .01 .02 0 .03 .01 .04 .02 .02 .01 .02 .01 .02 .02 .03 .02 .03 .02 .02 .01 .01 .01 .02 .02 .04 .03 .02 .02 .01 .01 .01 .01 .04 .04 .03 .03 .01 .01c.12 .15 .2 .32 .22 .51l0 .01 0 .04 0 .06v6h5a1 1 0 0 1 .87 1.5l-.06 .09-8 11c-.57 .78-1.81 .38-1.81-.59v-6h-5a1 1 0 0 1-.87-1.5l.06-.09 8-11 .01-.01 .02-.02 .03-.04 .02-.02 .01-.01 .01-.01 .04-.04 .03-.03 .01-.01a1 1 0 0 1 .4-.2l.01 0 .03 0 .07-.01 .01 0 .04 0z',
]);
