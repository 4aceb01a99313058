// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Traces a solid gear clockwise, then its hub counterclockwise, so nonzero filling leaves a hole.
 * After z, the relative move counts from the rim's start: (14.65,4.08) plus (-2.65,4.92) gives the
 * hub's top, (12,9).
 */
export const SettingsFilled = createIconComponent(Stub, 'SettingsFilled', [
  '',
  'M14.65 4.08a.72 .72 0 0 0 1.08 .45c2.44-1.48 5.23 1.31 3.75 3.74a.72 .72 0 0 0 .45 1.08c2.78 .67 2.78 4.62 0 5.29a.72 .72 0 0 0-.45 1.08c1.49 2.44-1.3 5.23-3.74 3.75a.72 .72 0 0 0-1.08 .45c-.67 2.78-4.62 2.78-5.29 0a.72 .72 0 0 0-1.08-.45c-2.44 1.49-5.23-1.3-3.74-3.74a.72 .72 0 0 0-.45-1.08c-2.77-.67-2.77-4.62 0-5.29a.72 .72 0 0 0 .45-1.08c-1.48-2.44 1.31-5.23 3.74-3.74a.72 .72 0 0 0 1.08-.45c.67-2.77 4.62-2.77 5.29 0zm-2.65 4.92a3 3 0 1 0 0 6 3 3 0 0 0 0-6',
]);
