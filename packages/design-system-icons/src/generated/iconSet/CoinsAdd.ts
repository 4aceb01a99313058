// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A coin left open at lower right for a plus centred on (19, 19); the dollar bar is just two stubs
 * outside the S.
 */
export const CoinsAdd = createIconComponent(
  Stub,
  'CoinsAdd',
  'M20.99 12.5a9 9 0 1 0-8.5 8.5M16 19h6M19 16v6M14.59 9.8a1.65 1.65 0 0 0-1.49-1.1h-2.2a1.65 1.65 0 0 0 0 3.3h2.2a1.65 1.65 0 0 1 0 3.3h-2.2a1.65 1.65 0 0 1-1.49-1.1M12 7.05v1.65m0 6.6v1.65',
);
