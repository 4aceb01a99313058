// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Transfer2 = createIconComponent(Stub, 'Transfer2', 'M10 4v16l-6-5.5M14 20v-16l6 5.5');
