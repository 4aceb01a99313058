// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Withdraw = createIconComponent(
  Stub,
  'Withdraw',
  'M12 15v-12M8 7l4-4l4 4M3 12a9 9 0 0 0 18 0',
);
