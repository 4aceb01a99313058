// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const UserFilled = createIconComponent(Stub, 'UserFilled', [
  '',
  'M12 2a5 5 0 1 1-5 5l.01-.22a5 5 0 0 1 5-4.78zM14 14a5 5 0 0 1 5 5v1a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5h4z',
]);
