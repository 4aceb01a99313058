// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const UserCrossFilled = createIconComponent(Stub, 'UserCrossFilled', [
  'M17 17l5 5M22 17l-5 5',
  'M12 2a5 5 0 1 0 0 10a5 5 0 1 0 0-10zM10 14h5.5a2.7 2.7 0 0 0-.4 4l1.5 1.5l-2.4 2.5h-7.2a2 2 0 0 1-2-2v-1a5 5 0 0 1 5-5z',
]);
