// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ChevronLeft = createIconComponent(Stub, 'ChevronLeft', 'M15 6l-6 6 6 6');
