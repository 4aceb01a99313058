// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws the sparkles of Sparkles.ts as solid shapes around the same three centres. Their tips are
 * blunted to 2 units wide, and each subpath returns to its own start without a z.
 */
export const SparklesFilled = createIconComponent(Stub, 'SparklesFilled', [
  '',
  'M16 19a1 1 0 0 1 0-2 1 1 0 0 0 1-1c0-1.33 2-1.33 2 0a1 1 0 0 0 1 1c1.33 0 1.33 2 0 2a1 1 0 0 0-1 1c0 1.33-2 1.33-2 0a1 1 0 0 0-1-1M3 11a5 5 0 0 0 5-5c0-1.33 2-1.33 2 0a5 5 0 0 0 5 5c1.33 0 1.33 2 0 2a5 5 0 0 0-5 5 1 1 0 0 1-2 0 5 5 0 0 0-5-5c-1.33 0-1.33-2 0-2M16 7a1 1 0 0 1 0-2 1 1 0 0 0 1-1c0-1.33 2-1.33 2 0a1 1 0 0 0 1 1c1.33 0 1.33 2 0 2a1 1 0 0 0-1 1c0 1.33-2 1.33-2 0a1 1 0 0 0-1-1',
]);
