// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Points two arrows at (20,4) and (4,20), each being the other turned half round about (12,12).
 */
export const Expand = createIconComponent(
  Stub,
  'Expand',
  'M16 4l4 0 0 4M14 10l6-6M8 20l-4 0 0-4M4 20l6-6',
);
