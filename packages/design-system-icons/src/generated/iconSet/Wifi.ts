// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Wifi = createIconComponent(
  Stub,
  'Wifi',
  'M12 18l.01 0M9.17 15.17a4 4 0 0 1 5.66 0M6.34 12.34a8 8 0 0 1 11.31 0M3.52 9.52c4.69-4.69 12.28-4.69 17 0',
);
