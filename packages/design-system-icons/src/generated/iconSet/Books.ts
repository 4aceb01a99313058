// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Two upright books share the edge at x 9. The leaning one has long sides of 3.7 and 3.69 across,
 * so it ends 0.01 beside its start at 13.8 4.56.
 */
export const Books = createIconComponent(
  Stub,
  'Books',
  'M5 5a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v14a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-14M9 5a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v14a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-14M5 8h4M9 16h4M13.8 4.56l2.18-.53c.56-.13 1.13 .19 1.28 .73l3.7 13.42a1.02 1.02 0 0 1-.63 1.22l-.13 .04-2.18 .53c-.56 .14-1.13-.19-1.28-.73l-3.69-13.42a1.02 1.02 0 0 1 .63-1.22l.13-.04M14 9l4-1M16 16l3.92-.98',
);
