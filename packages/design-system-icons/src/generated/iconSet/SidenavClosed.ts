// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Uses the frame of SidebarFixed.ts but dashes the divider: one unit drawn at every fifth, from y
 * = 4.
 */
export const SidenavClosed = createIconComponent(
  Stub,
  'SidenavClosed',
  'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2v-12M9 4v1M9 9v1M9 14v1M9 19v1',
);
