// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ArrowRight = createIconComponent(Stub, 'ArrowRight', 'M5 12l14 0M13 18l6-6M13 6l6 6');
