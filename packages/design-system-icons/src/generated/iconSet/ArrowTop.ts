// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const ArrowTop = createIconComponent(Stub, 'ArrowTop', 'M12 5l0 14M18 11l-6-6M6 11l6-6');
