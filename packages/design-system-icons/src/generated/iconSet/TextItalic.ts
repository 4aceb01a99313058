// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const TextItalic = createIconComponent(Stub, 'TextItalic', 'M11 5l6 0M7 19l6 0M14 5l-4 14');
