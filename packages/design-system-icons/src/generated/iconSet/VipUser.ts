// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const VipUser = createIconComponent(
  Stub,
  'VipUser',
  'M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0M6 21v-2a4 4 0 0 1 4-4h.5M17.8 20.82l-2.17 1.14a.39 .39 0 0 1-.57-.41l.42-2.41-1.76-1.71a.39 .39 0 0 1 .22-.66l2.43-.35 1.09-2.19a.39 .39 0 0 1 .7 0l1.09 2.19 2.43 .35a.39 .39 0 0 1 .22 .67l-1.76 1.71 .41 2.41a.39 .39 0 0 1-.57 .41l-2.17-1.14',
);
