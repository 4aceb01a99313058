// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The five level lines all start at x 12 and are 6, 8, 9, 8 and 6 long from top to bottom.
 */
export const Blur = createIconComponent(
  Stub,
  'Blur',
  'M12 21a9.01 9.01 0 0 0 2.32-.3 9 9 0 0 0 1.74-16.73 9 9 0 1 0-4.06 17.04M12 3v17M12 12h9M12 9h8M12 6h6M12 18h6M12 15h8',
);
