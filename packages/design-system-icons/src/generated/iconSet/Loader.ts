// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Loader = createIconComponent(Stub, 'Loader', 'M12 3a9 9 0 1 0 9 9');
