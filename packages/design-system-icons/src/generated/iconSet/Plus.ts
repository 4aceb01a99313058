// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Plus = createIconComponent(Stub, 'Plus', 'M12 5l0 14M5 12l14 0');
