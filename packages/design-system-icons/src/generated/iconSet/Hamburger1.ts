// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Hamburger1 = createIconComponent(Stub, 'Hamburger1', 'M4 6l16 0M4 12l16 0M4 18l16 0');
