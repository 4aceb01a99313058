// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a four-pointed star with softened corners: .91-radius arcs blunt the tips and arcs of
 * about 2.84 round the inner bends between the straight edges.
 */
export const Sparkle2 = createIconComponent(
  Stub,
  'Sparkle2',
  'M12 3c.38 0 .71 .23 .85 .58l1.65 4.29a2.85 2.85 0 0 0 1.63 1.63l4.29 1.65a.91 .91 0 0 1 0 1.69l-4.29 1.65a2.84 2.84 0 0 0-1.63 1.63l-1.65 4.29a.91 .91 0 0 1-1.69 0l-1.65-4.29a2.84 2.84 0 0 0-1.63-1.63l-4.29-1.65a.91 .91 0 0 1 0-1.69l4.29-1.65a2.84 2.84 0 0 0 1.63-1.63l1.65-4.29a.91 .91 0 0 1 .85-.58',
);
