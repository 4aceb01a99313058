// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Places a zigzag between x 19 and 21, beside a phone outline that stops at x 15, to suggest
 * vibration.
 */
export const Haptic = createIconComponent(
  Stub,
  'Haptic',
  'M3 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2l0-14M8 4l2 0M9 17l0 .01M21 6l-2 3 2 3-2 3 2 3',
);
