// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ChevronRight = createIconComponent(Stub, 'ChevronRight', 'M9 6l6 6-6 6');
