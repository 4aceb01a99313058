// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Equal = createIconComponent(Stub, 'Equal', 'M5 10h14M5 14h14');
