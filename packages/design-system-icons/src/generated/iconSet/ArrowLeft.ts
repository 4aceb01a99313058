// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ArrowLeft = createIconComponent(Stub, 'ArrowLeft', 'M5 12l14 0M5 12l6 6M5 12l6-6');
