// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const PlusBold = createIconComponent(Stub, 'PlusBold', ['M12 5l0 14M5 12l14 0', '', 2.75]);
