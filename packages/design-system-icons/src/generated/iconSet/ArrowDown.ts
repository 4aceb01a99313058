// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ArrowDown = createIconComponent(Stub, 'ArrowDown', 'M12 5l0 14M18 13l-6 6M6 13l6 6');
