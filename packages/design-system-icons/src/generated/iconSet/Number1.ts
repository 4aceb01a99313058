// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Number1 = createIconComponent(Stub, 'Number1', 'M13 20v-16l-5 5');
