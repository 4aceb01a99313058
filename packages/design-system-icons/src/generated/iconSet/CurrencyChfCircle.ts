// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The CurrencyChf sign at 0.65 scale in a ring: its 12-unit stem becomes 7.8. It passes a plain
 * string.
 */
export const CurrencyChfCircle = createIconComponent(
  Stub,
  'CurrencyChfCircle',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0M15.25 7.45h-3.9a1.3 1.3 0 0 0-1.3 1.3v7.8M8.75 13.95h2.6M10.05 11.35h4.55',
);
