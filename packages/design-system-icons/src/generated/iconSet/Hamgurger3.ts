// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Hamgurger3 = createIconComponent(Stub, 'Hamgurger3', 'M4 6h16M7 12h13M10 18h10');
