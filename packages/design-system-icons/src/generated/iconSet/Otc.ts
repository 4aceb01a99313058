// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a handshake inside a heart; the clasped hand starts at 12,6, the notch of the heart, and
 * two short strokes mark the fingers.
 */
export const Otc = createIconComponent(
  Stub,
  'Otc',
  'M19.5 12.57l-7.5 7.43-7.5-7.43a5 5 0 1 1 7.5-6.57 5 5 0 1 1 7.5 6.57M12 6l-3.29 3.29a1 1 0 0 0 0 1.41l.54 .54c.69 .69 1.81 .69 2.5 0l1-1a3.18 3.18 0 0 1 4.5 0l2.25 2.25M12.5 15.5l2 2M15 13l2 2',
);
