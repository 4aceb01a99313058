// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Cuts a counterclockwise window from a clockwise frame, leaving a solid panel from x = 3 to 10.
 */
export const SidebarOverlay = createIconComponent(Stub, 'SidebarOverlay', [
  '',
  'M6 21a3 3 0 0 1-3-3v-12a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3zm12-16h-8v14h8a1 1 0 0 0 1-1v-12a1 1 0 0 0-1-1',
]);
