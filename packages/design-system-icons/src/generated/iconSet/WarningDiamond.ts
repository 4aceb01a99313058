// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

export const WarningDiamond = createIconComponent(
  Stub,
  'WarningDiamond',
  'M13.45 2.6l7.96 7.95a2.05 2.05 0 0 1 0 2.89l-7.95 7.96a2.05 2.05 0 0 1-2.89 0l-7.95-7.95a2.05 2.05 0 0 1 0-2.89l7.96-7.95a2.05 2.05 0 0 1 2.89 0M12 8v4.5M12 16h.01',
);
