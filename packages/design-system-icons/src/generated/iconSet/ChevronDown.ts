// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ChevronDown = createIconComponent(Stub, 'ChevronDown', 'M6 9l6 6 6-6');
