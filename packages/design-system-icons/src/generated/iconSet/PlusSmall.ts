// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const PlusSmall = createIconComponent(Stub, 'PlusSmall', 'M12 7.1l0 9.8M7.1 12l9.8 0');
