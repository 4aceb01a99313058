// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Bows two radius 17 arcs left and right by flipping the sweep flag, and adds chords at y 9 and
 * 15.
 */
export const Globe = createIconComponent(
  Stub,
  'Globe',
  'M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0M3.6 9h16.8M3.6 15h16.8M11.5 3a17 17 0 0 0 0 18M12.5 3a17 17 0 0 1 0 18',
);
