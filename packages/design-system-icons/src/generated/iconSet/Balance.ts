// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The pans hang from the beam's ends at 6 6 and 18 6; the second is the first moved by 12.
 */
export const Balance = createIconComponent(
  Stub,
  'Balance',
  'M7 20l10 0M6 6l6-1 6 1M12 3l0 17M9 12l-3-6-3 6a3 3 0 0 0 6 0M21 12l-3-6-3 6a3 3 0 0 0 6 0',
);
