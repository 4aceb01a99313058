// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a microphone: a capsule with radius-3 ends, a radius-7 cradle arc below it, and a stem on
 * a base line.
 */
export const MicrophoneOn = createIconComponent(
  Stub,
  'MicrophoneOn',
  'M9 5a3 3 0 0 1 3-3 3 3 0 0 1 3 3v5a3 3 0 0 1-3 3 3 3 0 0 1-3-3l0-5M5 10a7 7 0 0 0 14 0M8 21l8 0M12 17l0 4',
);
