// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * A cut gem, flat on top and pointed below, with a short facet stroke at left.
 */
export const Diamond = createIconComponent(
  Stub,
  'Diamond',
  'M6 5h12l3 5-8.5 9.5a.7 .7 0 0 1-1 0l-8.5-9.5 3-5M10 12l-2-2.2 .6-1',
);
