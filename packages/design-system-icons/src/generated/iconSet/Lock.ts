// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a padlock: a rounded body, a keyhole circle centred on 12,16, and an arched shackle
 * meeting the body at y 11.
 */
export const Lock = createIconComponent(
  Stub,
  'Lock',
  'M5 13a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-6M11 16a1 1 0 1 0 2 0 1 1 0 0 0-2 0M8 11v-4a4 4 0 1 1 8 0v4',
);
