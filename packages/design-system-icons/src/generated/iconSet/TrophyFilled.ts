// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws cup, handles and stand as one clockwise outline, then a counterclockwise 1-unit circle in
 * each handle, so nonzero filling leaves both rings open.
 */
export const TrophyFilled = createIconComponent(Stub, 'TrophyFilled', [
  '',
  'M17 3a1 1 0 0 1 .99 .88l.01 .12v2.17a3 3 0 1 1 0 5.66v.17a6 6 0 0 1-5 5.92v2.08h3a1 1 0 0 1 .12 1.99l-.12 .01h-8a1 1 0 0 1-.12-1.99l.12-.01h3v-2.08a6 6 0 0 1-5-5.69l0-.22v-.17a3 3 0 0 1-4-2.65l0-.18 .01-.18a3 3 0 0 1 4-2.65l0-2.17a1 1 0 0 1 1-1h10zm-12 5a1 1 0 1 0 0 2 1 1 0 0 0 0-2m14 0a1 1 0 1 0 0 2 1 1 0 0 0 0-2',
]);
