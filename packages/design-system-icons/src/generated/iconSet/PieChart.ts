// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a pie of roughly three quarters with its upper-right slice as a separate subpath, set
 * apart by a gap.
 */
export const PieChart = createIconComponent(
  Stub,
  'PieChart',
  'M10 3.2a9 9 0 1 0 10.8 10.8 1 1 0 0 0-1-1h-6.8a2 2 0 0 1-2-2v-7a.9 .9 0 0 0-1-.8M15 3.5a9 9 0 0 1 5.5 5.5h-4.5a1 1 0 0 1-1-1v-4.5',
);
