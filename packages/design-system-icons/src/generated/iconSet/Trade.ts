// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Trade = createIconComponent(Stub, 'Trade', 'M7 10h14l-4-4M17 14h-14l4 4');
