// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Starts the needle at (13.41,10.59), about 2 units from the centre, so that it stays clear of the
 * radius 1 hub.
 */
export const Gauge = createIconComponent(
  Stub,
  'Gauge',
  'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0M11 12a1 1 0 1 0 2 0 1 1 0 1 0-2 0M13.41 10.59l2.59-2.59M7 12a5 5 0 0 1 5-5',
);
