// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Ticks and clock hands sit in the first string; the second holds the page and an oppositely wound
 * circle, which fills as a hole.
 */
export const CalendarClockFilled = createIconComponent(Stub, 'CalendarClockFilled', [
  'M8 3v3M16 3v3M12 12v2.2l1.3 .8',
  'M6 4h12a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-11a3 3 0 0 1 3-3zM7.5 14a4.5 4.5 0 0 0 9 0a4.5 4.5 0 0 0-9 0z',
  1.75,
]);
