// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Hamburger2 = createIconComponent(Stub, 'Hamburger2', 'M4 8l16 0M4 16l16 0');
