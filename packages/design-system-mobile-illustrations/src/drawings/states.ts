import { box, type Drawing, disc, onDisc, spark } from '../layers';

export const success = onDisc([['positive', 'M66 102l24 24l46-50', 11]], 'positiveGround');

// As large as a title's first line: bold, and without the ground around it.
export const successCheckmark: Drawing = {
  width: 40,
  height: 40,
  layers: [
    ['positive', disc(20, 20, 18)],
    ['paper', 'M12.5 20.5l5 5l10-11', 3.5],
  ],
};

export const successProcessing: Drawing = {
  width: 40,
  height: 40,
  layers: [
    ['ground', disc(20, 20, 18)],
    ['brand', 'M20 11v9.5l6 4', 3.5],
  ],
};

export const warning = onDisc(
  [
    ['gold', 'M90 52a12 12 0 0 1 20 0l44 78a12 12 0 0 1-10 18h-88a12 12 0 0 1-10-18z'],
    ['goldDeep', 'M100 82v26M100 127h.1', 10],
  ],
  'goldGround',
);

export const pending = onDisc([
  ['brand', 'M68 52h64v12c0 20-20 26-20 36s20 16 20 36v12h-64v-12c0-20 20-26 20-36s-20-16-20-36z'],
  ['paper', 'M78 66h44c-2 14-18 18-22 30c-4-12-20-16-22-30z'],
  ['gold', 'M78 140c2-12 14-14 22-24c8 10 20 12 22 24z'],
  ['gold', 'M100 92v22', 4],
  ['brandDeep', 'M60 50h80M60 150h80', 12],
]);

export const notFound = onDisc([
  ['paper', box(58, 52, 70, 92, 12)],
  ['ink', 'M74 76h38M74 94h38M74 112h22', 7],
  ['brandSoft', disc(124, 120, 26)],
  ['brand', 'M98 120a26 26 0 1 0 52 0a26 26 0 1 0-52 0M143 139l17 17', 9],
]);

export const sparkles = onDisc([
  ['brand', spark(92, 106, 46)],
  ['gold', spark(138, 66, 18)],
  ['brandSoft', spark(140, 138, 13)],
]);

export const rocket = onDisc([
  ['brandSoft', disc(134, 66, 40)],
  ['gold', 'M70 118c-16 6-20 22-20 34c12 0 28-4 34-20z'],
  ['brandDeep', 'M78 96l-26 10l20 12zM104 122l-10 26l-12-20z'],
  ['brand', 'M72 116c8-40 34-66 78-70c-4 44-30 70-70 78z'],
  ['paper', disc(117, 80, 11)],
  ['brandDeep', disc(117, 80, 6)],
]);
