// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const VipFilled = createIconComponent(Stub, 'VipFilled', [
  '',
  'M19 19h-14c-.5 0-.9-.3-1-.8l-2-10c0-.4 .1-.8 .5-1.1 .4-.2 .8-.2 1.1 0l4.1 3.3 3.4-5.1c.4-.6 1.3-.6 1.7 0l3.4 5.1 4.1-3.3c.3-.3 .8-.3 1.1 0 .4 .2 .5 .6 .5 1.1l-2 10c0 .5-.5 .8-1 .8z',
]);
