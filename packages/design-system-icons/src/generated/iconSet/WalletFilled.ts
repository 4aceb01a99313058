// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const WalletFilled = createIconComponent(Stub, 'WalletFilled', [
  '',
  'M6 3h10a2 2 0 0 1 2 2v2a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-12a3 3 0 0 1 3-3zM6 5a1 1 0 0 0 0 2h10v-2zM14.5 14a1.5 1.5 0 0 0 3 0a1.5 1.5 0 0 0-3 0z',
]);
