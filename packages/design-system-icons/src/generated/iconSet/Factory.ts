// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Stands a saw-tooth roof and a tapering chimney on the ground line at y 21, with two short dashes
 * at y 17.
 */
export const Factory = createIconComponent(
  Stub,
  'Factory',
  'M3 21h18M5 21v-12l5 4v-4l5 4h4M19 21v-8l-1.44-9.57a.5 .5 0 0 0-.49-.43h-1.14a.5 .5 0 0 0-.49 .42l-1.43 8.58M9 17h1M14 17h1',
);
