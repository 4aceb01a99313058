// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ArrowTopLeft = createIconComponent(Stub, 'ArrowTopLeft', 'M7 7l10 10M16 7l-9 0 0 9');
