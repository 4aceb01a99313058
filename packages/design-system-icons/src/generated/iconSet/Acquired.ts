// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The outline stays open between 19.16 13.56 and 11.5 21, which leaves room for the tick through
 * 17 21.
 */
export const Acquired = createIconComponent(
  Stub,
  'Acquired',
  'M11.5 21h-2.93a3 3 0 0 1-2.96-2.54l-1.25-8.15a2 2 0 0 1 1.98-2.3h11.34a2 2 0 0 1 1.98 2.3l-.5 3.25M9 11v-5a3 3 0 0 1 6 0v5M15 19l2 2 4-4',
);
