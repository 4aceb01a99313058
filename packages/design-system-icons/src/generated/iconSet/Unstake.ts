// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Unstake = createIconComponent(
  Stub,
  'Unstake',
  'M7 9.5l-3 1.5 8 4 8-4-3-1.5M4 15l8 4 8-4M12 11v-7M9 7l3-3 3 3',
);
