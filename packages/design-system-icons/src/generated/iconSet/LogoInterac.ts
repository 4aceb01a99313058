// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a vertical bar from y 8 to 16 inside a soft square made of four curves spanning 3 to 21.
 */
export const LogoInterac = createIconComponent(
  Stub,
  'LogoInterac',
  'M12 8v8M12 3c7.2 0 9 1.8 9 9 0 7.2-1.8 9-9 9-7.2 0-9-1.8-9-9 0-7.2 1.8-9 9-9',
);
