// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Runs the body and left grip as one stroke, then adds the right grip separately from (14,15) up
 * to (20.4,9.03).
 */
export const Gaming = createIconComponent(
  Stub,
  'Gaming',
  'M12 5h3.5a5 5 0 0 1 0 10h-5.5l-4.01 4.23a2.3 2.3 0 0 1-3.92-2.03l1.63-8.17a5 5 0 0 1 4.9-4.02h3.4M14 15l4.07 4.28a2.3 2.3 0 0 0 3.93-2.02l-1.6-8.23M8 9v2M7 10h2M14 10h2',
);
