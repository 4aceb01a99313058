// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Indents each row 3 units more than the last; all end at x = 20.
 */
export const TableGroupBy = createIconComponent(
  Stub,
  'TableGroupBy',
  'M9 6h11M12 12h8M15 18h5M5 6v.01M8 12v.01M11 18v.01',
);
