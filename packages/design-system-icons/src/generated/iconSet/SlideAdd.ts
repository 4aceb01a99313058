// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a front card with a plus centred on (14,14), and only the part of the card behind that the
 * front leaves visible.
 */
export const SlideAdd = createIconComponent(
  Stub,
  'SlideAdd',
  'M7 9.67a2.67 2.67 0 0 1 2.67-2.67h8.67a2.67 2.67 0 0 1 2.67 2.67v8.67a2.67 2.67 0 0 1-2.67 2.67h-8.67a2.67 2.67 0 0 1-2.67-2.67l0-8.67M4.01 16.74a2 2 0 0 1-1.01-1.74v-10c0-1.1 .9-2 2-2h10c.75 0 1.16 .39 1.5 1M11 14h6M14 11v6',
);
