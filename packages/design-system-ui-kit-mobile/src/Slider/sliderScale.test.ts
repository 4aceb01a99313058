/** @jest-environment node */
import { mapValueToX, mapXToValue, tappedX } from './sliderScale';

/**
 * One step is two points wide here; each case overrides only what it is about.
 */
const scale = { min: 0, max: 1, step: 0.01, trackWidth: 200 };

// 57 * 0.01 comes out as 0.5700000000000001, which the rounding to the step's decimal places has
// to remove.
it.each([
  ['the nearer step', 74.8, {}, 0.37],
  ['no error of the multiplication', 114, {}, 0.57],
  ['the upper step from halfway', 25, { step: 0.25 }, 0.25],
  ['steps counted from the minimum', 100, { min: 3, max: 23, step: 5 }, 13],
  ['a step beyond a maximum that steps do not meet', 200, { step: 0.6 }, 1.2],
  ['steps as small as a coin’s last place', 100, { max: 1e-6, step: 2.5e-8 }, 5e-7],
  ['the minimum on an unmeasured track', 50, { min: 2, max: 4, trackWidth: 0 }, 2],
])('a position gives %s', (_, x, changes, value) => {
  expect(mapXToValue(x, { ...scale, ...changes })).toBe(value);
});

it('keeps the position of any value on the track', () => {
  expect([-1, 0.25, 2].map((value) => mapValueToX(value, scale))).toEqual([0, 50, 200]);
  // An empty range would divide by zero, so it gives the start.
  expect(mapValueToX(1, { ...scale, min: 1 })).toBe(0);
});

it('puts a tap on a snap point only when it is near one', () => {
  // The mark lies at 100 and reaches 4 / 2 + 8 = 10 points: 90 still hits it, 89 stays put, and
  // 230 is held to the track's end.
  expect([90, 89, 230].map((x) => tappedX(x, [0.5], scale))).toEqual([100, 89, 200]);
});
