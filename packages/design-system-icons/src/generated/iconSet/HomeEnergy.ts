// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Cuts the walls and door short on the right, stopping the base at (14.5,21), to leave room for
 * the bolt.
 */
export const HomeEnergy = createIconComponent(
  Stub,
  'HomeEnergy',
  'M19 10l-7-7-9 9h2v7a2 2 0 0 0 2 2h7.5M9 21v-6a2 2 0 0 1 2-2h2c.66 0 1.25 .32 1.61 .82M19 14l-2 4h4l-2 4',
);
