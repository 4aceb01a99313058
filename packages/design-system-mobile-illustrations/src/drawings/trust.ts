import { box, disc, onDisc } from '../layers';

export const documents = onDisc([
  ['brandSoft', box(80, 44, 68, 88, 10)],
  ['paper', box(54, 60, 74, 94, 10)],
  ['ink', 'M70 84h42M70 100h42M70 116h24', 7],
  ['brand', disc(126, 140, 22)],
  ['paper', 'M116 140l7 7l13-14', 6],
]);

export const key = onDisc([
  ['gold', 'M104 98l46 46M134 128l12-12M146 140l10-10', 14],
  ['gold', disc(82, 78, 32)],
  ['goldDeep', disc(74, 70, 10)],
]);

export const shield = onDisc([
  ['brand', 'M100 44c16 10 32 14 50 14c4 46-14 80-50 98c-36-18-54-52-50-98c18 0 34-4 50-14z'],
  ['brandDeep', 'M100 44c16 10 32 14 50 14c4 46-14 80-50 98z'],
  ['paper', 'M78 100l16 16l30-32', 10],
]);

export const lock = onDisc([
  ['brandDeep', 'M76 92v-16a24 24 0 0 1 48 0v16', 12],
  ['brand', box(58, 88, 84, 64, 14)],
  ['paper', 'M100 114v14', 10],
]);

export const identity = onDisc([
  ['paper', box(42, 62, 116, 80, 12)],
  ['brand', 'M54 62h92a12 12 0 0 1 12 12v4h-116v-4a12 12 0 0 1 12-12z'],
  ['brandSoft', disc(72, 100, 10)],
  ['brandSoft', 'M56 130a16 16 0 0 1 32 0z'],
  ['ink', 'M102 96h40M102 110h40M102 124h22', 6],
  ['positive', disc(150, 136, 18)],
  ['paper', 'M142 136l6 6l11-12', 5],
]);

export const place = onDisc([
  ['brandSoft', 'M62 148a38 10 0 1 0 76 0a38 10 0 1 0-76 0z'],
  ['brand', 'M100 46a38 38 0 0 1 38 38c0 26-26 44-38 64c-12-20-38-38-38-64a38 38 0 0 1 38-38z'],
  ['paper', disc(100, 84, 15)],
]);

export const support = onDisc([
  ['brandSoft', 'M112 70h34a12 12 0 0 1 12 12v34a12 12 0 0 1-12 12v14l-16-14h-18z'],
  [
    'brand',
    'M56 54h56a14 14 0 0 1 14 14v36a14 14 0 0 1-14 14h-32l-20 18v-18h-4a14 14 0 0 1-14-14v-36a14 14 0 0 1 14-14z',
  ],
  ['paper', 'M66 86h.1M84 86h.1M102 86h.1', 10],
]);
