// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Close = createIconComponent(Stub, 'Close', 'M18 6l-12 12M6 6l12 12');
