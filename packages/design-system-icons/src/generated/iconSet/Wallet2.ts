// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Wallet2 = createIconComponent(
  Stub,
  'Wallet2',
  'M21 10v-2a3 3 0 0 0-3-3h-12a3 3 0 0 0-3 3v8a3 3 0 0 0 3 3h12a3 3 0 0 0 3-3v-2M21 10h-4.5a2 2 0 0 0 0 4h4.5z',
);
