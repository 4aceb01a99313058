// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const WarningCircleFilled = createIconComponent(Stub, 'WarningCircleFilled', [
  '',
  'M12 2c5.52 0 10 4.48 10 10a10 10 0 0 1-19.99 .32l0-.32 0-.28c.15-5.39 4.57-9.72 10-9.72zm.01 13l-.13 .01a1 1 0 0 0 0 1.99l.12 .01 .13-.01a1 1 0 0 0 0-1.99l-.12-.01zm-.01-8a1 1 0 0 0-.99 .88l-.01 .12v4l.01 .12a1 1 0 0 0 1.99 0l.01-.12v-4l-.01-.12a1 1 0 0 0-.99-.88z',
]);
