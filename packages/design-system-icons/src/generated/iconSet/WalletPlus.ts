// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const WalletPlus = createIconComponent(
  Stub,
  'WalletPlus',
  'M21 10v-2a3 3 0 0 0-3-3h-12a3 3 0 0 0-3 3v8a3 3 0 0 0 3 3h7M21 9h-4.25a1.75 1.75 0 0 0 0 3.5h4.25zM16 19h6M19 16v6',
);
