// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A solid front sheet with the visible edge of a second sheet behind it, traced as an L-shaped
 * band. Neither subpath ends in z, since filling closes them implicitly.
 */
export const CopyFilled = createIconComponent(Stub, 'CopyFilled', [
  '',
  'M20.93 7.07a3.67 3.67 0 0 1 1.07 2.59v8.67a3.67 3.67 0 0 1-3.67 3.67h-8.67a3.67 3.67 0 0 1-3.67-3.67v-8.67q0-.05 .01-.1a3.66 3.66 0 0 1 3.66-3.56h8.67c.97 0 1.91 .39 2.59 1.07M17.37 3.51a1 1 0 1 1-1.75 .97c-.22-.4-.34-.49-.63-.49h-10c-.55 0-1 .45-1 1v10c0 .36 .19 .69 .51 .87a1 1 0 1 1-.99 1.74 3 3 0 0 1-1.52-2.61v-10c0-1.65 1.35-3 3-3h10c1.09 0 1.83 .53 2.37 1.51',
]);
