// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds the envelope body and the flap as separate closed
 * shapes, with a gap between them showing the fold.
 */
export const MailFilled = createIconComponent(Stub, 'MailFilled', [
  '',
  'M22 7.54v9.47a3 3 0 0 1-2.82 3l-.18 .01h-14a3 3 0 0 1-2.99-2.82l0-.18v-9.46l9.45 6.3 .12 .07a1 1 0 0 0 .88 0l.12-.07 9.45-6.3zM19 4c1.08 0 2.03 .57 2.56 1.43l-9.55 6.37-9.55-6.37a3 3 0 0 1 2.35-1.42l.2-.01h14z',
]);
