// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * The outer arc of radius 9 shares the centre 12 12 and ends open at 15.5 20.28.
 */
export const AtSign = createIconComponent(
  Stub,
  'AtSign',
  'M8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0M16 12v1.5a2.5 2.5 0 0 0 5 0v-1.5a9 9 0 1 0-5.5 8.28',
);
