// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Circle = createIconComponent(Stub, 'Circle', 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0');
