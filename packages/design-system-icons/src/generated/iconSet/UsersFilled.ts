// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const UsersFilled = createIconComponent(Stub, 'UsersFilled', [
  'M17 3.5a4 4 0 0 1 0 7M21.5 20.5v-1.5a4 4 0 0 0-3-3.85',
  'M9 2a5 5 0 1 0 0 10a5 5 0 1 0 0-10zM7 14h4a5 5 0 0 1 5 5v1a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5z',
]);
