// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * ChevronDown scaled to 0.7 about (12, 12): its 6-unit arms become 4.2 units.
 */
export const ChevronDownSmall = createIconComponent(
  Stub,
  'ChevronDownSmall',
  'M7.8 9.9l4.2 4.2 4.2-4.2',
);
