// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds two closed contours. Closing the first returns the pen
 * to 12.5,2, so the relative move of 5.81,7.35 starts the second at 18.31,9.35; moving the first
 * start point shifts both.
 */
export const LogoPaypalFill = createIconComponent(Stub, 'LogoPaypalFill', [
  '',
  'M12.5 2c3.11 0 5.31 1.79 5.86 4.57 1.73 1.19 2.64 3.15 2.64 5.44 0 2.93-2.75 5.38-5.78 5.5l-.22 0h-1.75l-.47 2.8a2 2 0 0 1-1.82 1.6l-.16 0h-2.68a1.5 1.5 0 0 1-1.18-.54 1.5 1.5 0 0 1-.35-1.07l.04-.29h-1.63c-1 0-1.91-.86-1.99-1.86l-.01-.14 .01-.14 1.99-13.95 0-.05c.07-.89 .82-1.68 1.7-1.83l.16-.02 .14 0h5.5zm5.81 7.35l-.02 .09c-.71 2.4-3.07 4.44-5.55 4.56l-.23 .01h-2.5v.05l-.02 .18-1.2 5a1.01 1.01 0 0 1-.02 .07l-.09 .6h2.15l.6-3.56a1 1 0 0 1 .87-.83l.12-.01h2.6c2.07 0 4-1.67 4-3.5 0-1.02-.24-1.92-.69-2.65z',
]);
