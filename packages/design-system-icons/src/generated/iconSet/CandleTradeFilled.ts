// Written by scripts/generate.ts from scripts/iconPictures.ts.
import { createIconComponent } from '../../createIconComponent';
import { Stub } from '../../iconGenerator';

/**
 * Solid version of a three-candle chart. Each candle is one closed outline starting at the wick's
 * tip at y=3, running around wick and body together, so the wick has real width instead of being a
 * stroke; the middle body sits lowest.
 */
export const CandleTradeFilled = createIconComponent(Stub, 'CandleTradeFilled', [
  '',
  'M6 3a1 1 0 0 1 .99 .88l.01 .12v1a2 2 0 0 1 2 1.85l.01 .15v3a2 2 0 0 1-1.85 2l-.15 .01v8a1 1 0 0 1-1.99 .12l-.01-.12v-8a2 2 0 0 1-1.99-1.85l0-.15v-3a2 2 0 0 1 1.85-1.99l.15 0v-1a1 1 0 0 1 1-1zM12 3a1 1 0 0 1 .99 .88l.01 .12v9a2 2 0 0 1 2 1.85l.01 .15v3a2 2 0 0 1-1.85 2l-.15 .01a1 1 0 0 1-1.99 .12l-.01-.12-.15 0a2 2 0 0 1-1.84-1.84l-.01-.16v-3a2 2 0 0 1 1.85-1.99l.15 0v-9a1 1 0 0 1 1-1zM18 3a1 1 0 0 1 .99 .88l.01 .12a2 2 0 0 1 2 1.85l.01 .15v4a2 2 0 0 1-1.85 2l-.15 .01v8a1 1 0 0 1-1.99 .12l-.01-.12v-8a2 2 0 0 1-1.99-1.85l0-.15v-4a2 2 0 0 1 1.85-1.99l.15 0a1 1 0 0 1 1-1z',
]);
