// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A banknote with a central circle; the two 0.01-long segments show up as dots only through the
 * stroke's caps.
 */
export const Cash = createIconComponent(
  Stub,
  'Cash',
  'M9 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0M3 8a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2l0-8M18 12h.01M6 12h.01',
);
