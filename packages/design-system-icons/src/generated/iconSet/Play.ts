// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Play = createIconComponent(Stub, 'Play', 'M7 4v16l13-8-13-8');
