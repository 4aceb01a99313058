// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Draws a certificate with text lines and a ribboned seal centred on 15,15; the card outline stops
 * at 10,19 and 20,18.73 to leave room for the seal.
 */
export const ProofOfReserves = createIconComponent(
  Stub,
  'ProofOfReserves',
  'M12 15a3 3 0 1 0 6 0 3 3 0 1 0-6 0M13 17.5v4.5l2-1.5 2 1.5v-4.5M10 19h-5a2 2 0 0 1-2-2v-10c0-1.1 .9-2 2-2h14a2 2 0 0 1 2 2v10a2 2 0 0 1-1 1.73M6 9l12 0M6 12l3 0M6 15l2 0',
);
