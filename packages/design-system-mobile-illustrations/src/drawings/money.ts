import { box, disc, type Layer, onDisc } from '../layers';

const coin = (x: number, y: number, radius: number): Layer[] => [
  ['gold', disc(x, y, radius)],
  ['goldDeep', disc(x, y, radius * 0.72), radius * 0.14],
];

const wallet: Layer[] = [
  ['brandDeep', box(48, 72, 96, 60, 14)],
  ['brand', box(44, 84, 112, 68, 14)],
  ['paper', box(122, 106, 40, 24, 12)],
  ['brandDeep', disc(136, 118, 4.5)],
];

export const fundAccount = onDisc([...coin(84, 58, 20), ...coin(122, 66, 14), ...wallet]);

export const happyCoin = onDisc([
  ['brandSoft', 'M50 146a50 10 0 1 0 100 0a50 10 0 1 0-100 0z'],
  ...coin(100, 94, 48),
  ['goldDeep', 'M84 86v4M116 86v4M82 104c8 12 28 12 36 0', 7],
]);

type Metal = readonly [top: Layer[0], side: Layer[0]];

const pile = (x: number, count: number, [top, side]: Metal = ['gold', 'goldDeep']): Layer[] =>
  Array.from({ length: count }, (_, index): Layer[] => {
    const y = 140 - index * 14;
    return [
      [side, box(x, y, 40, 13, 6)],
      [top, box(x, y - 2, 40, 11, 5.5)],
    ];
  }).flat();

export const staking = onDisc([...pile(40, 2), ...pile(82, 4), ...pile(124, 6)]);

const SILVER: Metal = ['paper', 'ink'];

export const silverCoins = onDisc([
  ...pile(40, 3, SILVER),
  ...pile(82, 5, SILVER),
  ...pile(124, 4, SILVER),
]);

export const bundles = onDisc([
  ['brand', disc(76, 116, 34)],
  ['gold', disc(128, 116, 34)],
  ['brandDeep', disc(102, 74, 34)],
  ['paper', 'M102 60v28M88 74h28', 8],
]);

export const cash = onDisc([
  ['brandDeep', box(58, 58, 104, 58, 10)],
  ['brand', box(40, 78, 112, 64, 10)],
  ['paper', disc(96, 110, 17)],
  ['paper', 'M56 110h.1M136 110h.1', 9],
]);

export const gift = onDisc([
  ['brand', box(52, 92, 96, 62, 10)],
  ['brandDeep', box(44, 74, 112, 26, 8)],
  ['gold', 'M92 74h16v80h-16z'],
  ['gold', 'M100 72c-6-24-34-26-32-8c1 8 14 10 32 8c18 2 31 0 32-8c2-18-26-16-32 8', 8],
]);

export const referrals = onDisc([
  ['brandSoft', disc(128, 78, 20)],
  ['brandSoft', 'M92 146a36 36 0 0 1 72 0z'],
  ['brand', disc(78, 82, 24)],
  ['brand', 'M34 152a44 42 0 0 1 88 0z'],
  ['gold', disc(140, 128, 22)],
  ['goldDeep', 'M140 118v20M130 128h20', 6],
]);
