// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The pages end at x 13 and x 11, leaving a spine 2 wide. The left page starts with a move
 * relative to the right page's end, so it shifts with any change there.
 */
export const BookFilled = createIconComponent(Stub, 'BookFilled', [
  '',
  'M21.5 5.13a1 1 0 0 1 .49 .75l.01 .12v13a1 1 0 0 1-1.5 .87 8 8 0 0 0-7.5-.27v-15.17a10 10 0 0 1 8.5 .71m-10.5-.71l0 15.17a8 8 0 0 0-7.23 .12l-.33 .18-.1 .04-.05 .02-.11 .03-.06 .01-.12 .01h-.04l-.11-.01-.08-.01-.11-.03-.13-.06-.09-.06-.09-.07-.06-.06-.07-.08-.06-.09-.02-.04-.03-.06-.04-.1-.02-.05-.03-.11-.01-.06 0-.05 0-13.07a1 1 0 0 1 .5-.87 10 10 0 0 1 8.5-.71',
]);
