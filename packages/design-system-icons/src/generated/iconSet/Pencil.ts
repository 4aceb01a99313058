// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a diagonal pencil with a rounded end; a line from 13.5,6.5 to 17.5,10.5 marks that end
 * off.
 */
export const Pencil = createIconComponent(
  Stub,
  'Pencil',
  'M4 20h4l10.5-10.5a2.83 2.83 0 1 0-4-4l-10.5 10.5v4M13.5 6.5l4 4',
);
