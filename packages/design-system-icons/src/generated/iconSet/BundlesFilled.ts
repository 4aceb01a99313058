// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid counterpart of Bundles: the discs keep the same three centres but use radius 5, and stay
 * one unit apart below.
 */
export const BundlesFilled = createIconComponent(Stub, 'BundlesFilled', [
  '',
  'M6.5 12a5 5 0 1 1-4.99 5.22l0-.22 .01-.22a5 5 0 0 1 5-4.78zM17.5 12a5 5 0 1 1-4.99 5.22l0-.22 .01-.22a5 5 0 0 1 5-4.78zM12 2a5 5 0 1 1-4.99 5.22l0-.22 .01-.22a5 5 0 0 1 5-4.78z',
]);
