// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Passes an array whose second entry holds a bubble and two text-line contours; relative moves
 * place them at 14,12 and then 16,8, so each depends on the one before.
 */
export const MessageFilled = createIconComponent(Stub, 'MessageFilled', [
  '',
  'M18 3a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-4.72l-4.76 2.86a1 1 0 0 1-1.51-.74l-.01-.11v-2h-1a4 4 0 0 1-3.99-3.8l0-.2v-8a4 4 0 0 1 4-4zm-4 9h-6a1 1 0 0 0 0 2h6a1 1 0 0 0 0-2m2-4h-8a1 1 0 1 0 0 2h8a1 1 0 0 0 0-2',
]);
