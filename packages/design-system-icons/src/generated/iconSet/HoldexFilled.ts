// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the hexagon anticlockwise and the H clockwise, so either fill rule cuts the letter out;
 * reversing just one of them would fill it in under the nonzero rule.
 */
export const HoldexFilled = createIconComponent(Stub, 'HoldexFilled', [
  '',
  'M10.43 1.41l-6.77 4a3.21 3.21 0 0 0-1.65 2.81v7.29a3.23 3.23 0 0 0 1.68 2.83l6.7 4.24c1.03 .57 2.22 .57 3.2 .03l6.8-4.3c.98-.54 1.62-1.62 1.62-2.79v-7.28l0-.2a3.22 3.22 0 0 0-1.28-2.39l-.11-.07-.01-.01a1.07 1.07 0 0 0-.18-.13l-6.78-3.99a3.33 3.33 0 0 0-3.22 0zM8 8a1 1 0 0 1 2 0v3h4v-3a1 1 0 0 1 2 0v8a1 1 0 0 1-2 0v-3h-4v3a1 1 0 0 1-2 0z',
]);
