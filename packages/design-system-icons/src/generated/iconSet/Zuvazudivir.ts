// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const Zuvazudivir = createIconComponent(Stub, 'Zuvazudivir', [
  'M19.88 6.27a2.23 2.23 0 0 1 1.13 1.95v7.28c0 .81-.44 1.56-1.16 1.95l-6.75 4.27a2.27 2.27 0 0 1-2.18 0l-6.75-4.27a2.23 2.23 0 0 1-1.16-1.95v-7.28c0-.81 .44-1.55 1.16-1.95l6.75-3.98a2.33 2.33 0 0 1 2.25 0l6.75 3.98h-.03',
  'M10.31 9.9l-2.87 .42-.05 .01a.45 .45 0 0 0-.2 .76l2.08 2.03-.49 2.86 0 .05a.45 .45 0 0 0 .66 .42l2.57-1.35 2.56 1.35 .05 .02a.45 .45 0 0 0 .61-.5l-.49-2.86 2.08-2.02 .04-.04a.45 .45 0 0 0-.28-.73l-2.87-.42-1.28-2.6a.45 .45 0 0 0-.81 0l-1.28 2.6z',
]);
