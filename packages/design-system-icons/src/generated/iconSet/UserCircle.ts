// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const UserCircle = createIconComponent(
  Stub,
  'UserCircle',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M9 10a3 3 0 1 0 6 0 3 3 0 1 0-6 0M6.17 18.85a4 4 0 0 1 3.83-2.85h4a4 4 0 0 1 3.83 2.86',
);
