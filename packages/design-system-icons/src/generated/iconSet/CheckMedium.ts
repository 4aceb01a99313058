// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const CheckMedium = createIconComponent(Stub, 'CheckMedium', 'M6.05 12l4.25 4.25 8.5-8.5');
