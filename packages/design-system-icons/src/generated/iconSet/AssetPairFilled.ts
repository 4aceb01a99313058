// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The inner arc of radius 6.5 shares its centre, 17.5 17.5, with the circle of radius 4.5, so the
 * gap between them is 2 wide.
 */
export const AssetPairFilled = createIconComponent(Stub, 'AssetPairFilled', [
  '',
  'M11 17.94a8 8 0 1 1 6.94-6.94a6.5 6.5 0 0 0-6.94 6.94zM13 17.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0z',
]);
