// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Bluetooth = createIconComponent(Stub, 'Bluetooth', 'M7 8l10 8-5 4 0-16 5 4-10 8');
