// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Yubikey = createIconComponent(
  Stub,
  'Yubikey',
  'M7 8h10v8a5 5 0 0 1-10 0l0-8M9 8v-5h6v5',
);
