// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const VorlanPlus = createIconComponent(Stub, 'VorlanPlus', [
  'M20 2v6M17 5h6',
  'M1.05 7.09h4.67l4.26 8.53-2.38 4.67zM11.96 7.09h4.67l-5.17 10.17-2.3-4.67z',
]);
