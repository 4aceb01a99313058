// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Leaves the face circle open from (20.99,12.53) to (12.54,20.99) at the lower right, to fit the
 * plus centred on (19,19).
 */
export const FaceSmilePlus = createIconComponent(
  Stub,
  'FaceSmilePlus',
  'M20.99 12.53a9 9 0 1 0-8.45 8.46M16 19h6M19 16v6M9 10h.01M15 10h.01M9.5 15c.66 .64 1.56 1 2.5 1s1.84-.36 2.5-1',
);
