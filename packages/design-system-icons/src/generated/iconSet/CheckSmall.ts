// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const CheckSmall = createIconComponent(Stub, 'CheckSmall', 'M7.1 12l3.5 3.5 7-7');
