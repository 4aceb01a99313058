/** @jest-environment node */
const { findChangedRows } = require('./loadedFiles');

/**
 * Three of its statements are compared: the shape and the two rows. The import and the type are
 * filtered out before.
 */
const FILE = `
import { query } from '../operation';
const limits = shape.record({ daily: shape.decimal });
export type Limits = TypeOf<typeof limits>;
export const { getLimits, useGetLimits } = query('getLimits', { select: resultOf(limits) });
export const { getTiers, useGetTiers } = query('getTiers', { route: '/tiers' });
`;

// In the last case `limits` changes, which defines no names of rows, so the result is `undefined`.
test.each([
  [
    'a new row, with its shape and import',
    FILE.replace('{ query }', '{ operation, query }').concat(
      "const level = shape.text;\nexport const { getLevel } = operation('getLevel', { select: level });",
    ),
    [],
  ],
  ['another route', FILE.replace("'/tiers'", "'/levels'"), ['getTiers', 'useGetTiers']],
  ['another type', FILE.replace('TypeOf<typeof limits>', 'object'), []],
  ['a shape that several rows may have', FILE.replace('shape.decimal', 'shape.amount'), undefined],
])('what %s can break', (_change, after, names) => {
  // `names &&` keeps an expected `undefined`; `new Set(undefined)` would be an empty set, which
  // says that no row has changed.
  expect(findChangedRows(FILE, after)).toEqual(names && new Set(names));
});
