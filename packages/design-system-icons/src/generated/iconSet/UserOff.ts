// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const UserOff = createIconComponent(
  Stub,
  'UserOff',
  'M8.18 8.19a4.01 4.01 0 0 0 2.62 2.63m3.51-.55a4 4 0 1 0-5.59-5.55M6 21v-2a4 4 0 0 1 4-4h4c.41 0 .81 .06 1.18 .18m2.63 2.62c.12 .38 .18 .79 .18 1.2v2M3 3l18 18',
);
