import { box, type Drawing, disc, onDisc, spark } from '../layers';

export const stocks = onDisc([
  ['brandSoft', box(48, 112, 22, 36, 6)],
  ['brandSoft', box(78, 96, 22, 52, 6)],
  ['brand', box(108, 80, 22, 68, 6)],
  ['brandDeep', box(138, 62, 22, 86, 6)],
  ['gold', 'M48 92l28-20l22 10l44-36M126 44h18v18', 7],
]);

export const candles = onDisc([
  ['brandSoft', 'M62 66v76', 5],
  ['brandSoft', box(50, 84, 24, 44, 5)],
  ['brand', 'M100 48v80', 5],
  ['brand', box(88, 62, 24, 50, 5)],
  ['gold', 'M138 58v76', 5],
  ['gold', box(126, 76, 24, 34, 5)],
]);

export const portfolio = onDisc([
  ['brand', 'M94 50v56h56a56 56 0 1 1-56-56z'],
  ['gold', 'M108 42a52 52 0 0 1 50 50h-50z'],
  ['brandSoft', 'M94 106l40 39a56 56 0 0 0 16-39z'],
]);

export const steps = onDisc([
  ['brandSoft', box(42, 116, 40, 34, 5)],
  ['brand', box(80, 96, 40, 54, 5)],
  ['brandDeep', box(118, 108, 40, 42, 5)],
  ['gold', spark(100, 68, 24)],
]);

export const target = onDisc([
  ['paper', disc(96, 104, 52)],
  ['brand', 'M56 104a40 40 0 1 0 80 0a40 40 0 1 0-80 0', 12],
  ['brand', disc(96, 104, 16)],
  ['gold', 'M96 104l52-52M136 50v14h14', 8],
]);

export const vipStar = onDisc([
  ['gold', 'M100 40l18 38l42 6l-31 29l8 42l-37-20l-37 20l8-42l-31-29l42-6z'],
  ['goldDeep', 'M100 40l18 38l42 6l-31 29l8 42l-37-20z'],
]);

/** A price on its way to the level that the customer waits for. */
export const targetChart: Drawing = {
  width: 345,
  height: 143,
  layers: [
    ['ground', box(0, 0, 345, 143, 16)],
    [
      'gold',
      'M24 98h6M44 98h6M64 98h6M84 98h6M104 98h6M124 98h6M144 98h6M164 98h6M184 98h6M204 98h6M224 98h6M244 98h6M264 98h6M284 98h6M304 98h14',
      2.5,
    ],
    ['brand', 'M24 52l24-12l22 16l26-22l24 20l26-8l22 26l26-6l24 30l26 2l18-22l22 12l34-30', 4],
    ['gold', disc(243, 98, 9)],
    ['paper', disc(243, 98, 4)],
  ],
};
