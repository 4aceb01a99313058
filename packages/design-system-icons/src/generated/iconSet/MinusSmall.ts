// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const MinusSmall = createIconComponent(Stub, 'MinusSmall', 'M7.1 12l9.8 0');
