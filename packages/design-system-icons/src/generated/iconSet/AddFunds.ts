// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The frame stops at 21 12.5 and 12.25 18 to leave its corner free for the plus centred on 19 19.
 */
export const AddFunds = createIconComponent(
  Stub,
  'AddFunds',
  'M9 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0M12.25 18h-7.25a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v4.5M18 12h.01M6 12h.01M16 19h6M19 16v6',
);
