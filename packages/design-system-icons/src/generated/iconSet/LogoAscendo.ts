// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds two closed shapes, a peaked chevron and a small
 * triangle beneath its apex.
 */
export const LogoAscendo = createIconComponent(Stub, 'LogoAscendo', [
  '',
  'M12 3.5l10 17h-5l-5-8.7-5 8.7h-5zM12 15.5l2.9 5h-5.8z',
]);
