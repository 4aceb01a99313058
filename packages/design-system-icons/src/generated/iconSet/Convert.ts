// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two circular arrows forming a refresh loop; the second is the first turned half way round (12,
 * 12).
 */
export const Convert = createIconComponent(
  Stub,
  'Convert',
  'M20 11a8.1 8.1 0 0 0-15.5-2m-.5-4v4h4M4 13a8.1 8.1 0 0 0 15.5 2m.5 4v-4h-4',
);
