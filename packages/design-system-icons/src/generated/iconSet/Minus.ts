// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Minus = createIconComponent(Stub, 'Minus', 'M5 12l14 0');
