// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds a closed triangle pointing right, its three corners
 * rounded by radius-1 arcs.
 */
export const PlayFilled = createIconComponent(Stub, 'PlayFilled', [
  '',
  'M6 4v16a1 1 0 0 0 1.52 .85l13-8a1 1 0 0 0 0-1.7l-13-8a1 1 0 0 0-1.52 .85z',
]);
