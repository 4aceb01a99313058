// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Bolt = createIconComponent(Stub, 'Bolt', 'M13 3l0 7 6 0-8 11 0-7-6 0 8-11');
