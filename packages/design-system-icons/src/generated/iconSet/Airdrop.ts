// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Three scallops run from 22 to 2 along y 12, touching it at 15.5 and 8.5; the cords from these
 * points meet at 12 22.
 */
export const Airdrop = createIconComponent(
  Stub,
  'Airdrop',
  'M22 12a10 10 0 1 0-20 0M22 12c0-1.66-1.46-3-3.25-3-1.8 0-3.25 1.34-3.25 3 0-1.66-1.57-3-3.5-3s-3.5 1.34-3.5 3c0-1.66-1.46-3-3.25-3-1.8 0-3.25 1.34-3.25 3M2 12l10 10-3.5-10M15.5 12l-3.5 10 10-10',
);
