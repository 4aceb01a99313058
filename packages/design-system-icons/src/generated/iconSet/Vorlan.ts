// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Vorlan = createIconComponent(Stub, 'Vorlan', [
  '',
  'M2.5 4.5h5.7l5.2 10.4-2.9 5.7zM15.8 4.5h5.7l-6.3 12.4-2.8-5.7z',
]);
