// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a microphone crossed by a diagonal slash; the capsule and the cradle arc each break off
 * where the slash passes through them.
 */
export const MicrophoneOff = createIconComponent(
  Stub,
  'MicrophoneOff',
  'M3 3l18 18M9 5a3 3 0 0 1 6 0v5a3 3 0 0 1-.13 .87m-2 2a3 3 0 0 1-3.87-2.87v-1M5 10a7 7 0 0 0 10.85 5.85m2-2a6.97 6.97 0 0 0 1.15-3.85M8 21l8 0M12 17l0 4',
);
