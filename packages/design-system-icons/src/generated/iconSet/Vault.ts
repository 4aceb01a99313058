// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Vault = createIconComponent(
  Stub,
  'Vault',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0M12 6.5v2.5M12 15v2.5M6.5 12h2.5M15 12h2.5',
);
