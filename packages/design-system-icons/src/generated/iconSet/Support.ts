// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a headset: a band over the top, two matching ear cups, and a microphone arm curving from
 * the right cup.
 */
export const Support = createIconComponent(
  Stub,
  'Support',
  'M4 14v-3a8 8 0 1 1 16 0v3M18 19c0 1.66-2.69 3-6 3M4 14a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2v-3M15 14a2 2 0 0 1 2-2h1a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2v-3',
);
