// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two closed shapes, one ending at y 11.5 and the other starting at y 13, so a gap of 1.5 stays
 * open.
 */
export const Bixo = createIconComponent(Stub, 'Bixo', [
  '',
  'M5 3h7.5a4.25 4.25 0 0 1 0 8.5h-7.5zM5 13h9.5a4.25 4.25 0 0 1 0 8.5h-5a4.5 4.5 0 0 1-4.5-4.5z',
]);
