// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Usb = createIconComponent(
  Stub,
  'Usb',
  'M10 19a2 2 0 1 0 4 0 2 2 0 1 0-4 0M12 17v-11.5M7 10v3l5 3M12 14.5l5-2v-2.5M16 10h2v-2h-2l0 2M6 9a1 1 0 1 0 2 0 1 1 0 1 0-2 0M10 5.5h4l-2-2.5-2 2.5',
);
