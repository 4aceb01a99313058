// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Walks the ten corners of a five-pointed star, starting from the notch at the bottom centre.
 */
export const Star = createIconComponent(
  Stub,
  'Star',
  'M12 17.75l-6.17 3.25 1.18-6.87-5-4.87 6.9-1 3.09-6.25 3.09 6.25 6.9 1-5 4.87 1.18 6.87-6.16-3.24',
);
