// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Vip = createIconComponent(Stub, 'Vip', 'M12 6l4 6 5-4-2 10h-14l-2-10 5 4 4-6');
