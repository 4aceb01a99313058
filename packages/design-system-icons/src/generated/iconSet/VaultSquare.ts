// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const VaultSquare = createIconComponent(
  Stub,
  'VaultSquare',
  'M3 6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-12M9 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0M9.75 9.75l-1.75-1.75M14.25 9.75l1.75-1.75M14.25 14.25l1.75 1.75M9.75 14.25l-1.75 1.75',
);
