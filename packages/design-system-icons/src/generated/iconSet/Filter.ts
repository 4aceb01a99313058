// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Filter = createIconComponent(Stub, 'Filter', 'M4 6h16M6 12h12M9 18h6');
