// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Three list lines, the lower two cut short at x=12 beside a cross at (18, 16).
 */
export const CloseList = createIconComponent(
  Stub,
  'CloseList',
  'M19 8h-14M5 12h7M12 16h-7M16 14l4 4M20 14l-4 4',
);
