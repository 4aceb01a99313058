// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Check = createIconComponent(Stub, 'Check', 'M5 12l5 5 10-10');
