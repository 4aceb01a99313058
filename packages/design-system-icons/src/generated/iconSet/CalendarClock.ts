// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The calendar outline stops at (10.5, 21) and (20, 8), leaving the corner free for a clock
 * centred at (18, 18).
 */
export const CalendarClock = createIconComponent(
  Stub,
  'CalendarClock',
  'M10.5 21h-4.5a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v3M16 3v4M8 3v4M4 11h10M14 18a4 4 0 1 0 8 0 4 4 0 1 0-8 0M18 16.5v1.5l.5 .5',
);
