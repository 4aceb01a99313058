// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Sort4 = createIconComponent(Stub, 'Sort4', 'M8 9l4-4 4 4M16 15l-4 4-4-4');
