// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const EqualSmall = createIconComponent(Stub, 'EqualSmall', 'M7.1 10.6h9.8M7.1 13.4h9.8');
