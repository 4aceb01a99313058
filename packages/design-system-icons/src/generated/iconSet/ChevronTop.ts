// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ChevronTop = createIconComponent(Stub, 'ChevronTop', 'M6 15l6-6 6 6');
