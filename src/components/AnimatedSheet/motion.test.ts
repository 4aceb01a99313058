/*
 * Checks that the duration grows with the distance, between 100 and 320 ms.
 */
import { getHeightDuration } from './motion';

it.each([
  [0, 600, 100],
  [300, 400, 200],
  [400, 300, 200],
  [300, 320, 100],
  [300, 700, 320],
])('the height goes from %d to %d in %d ms', (previous, next, duration) => {
  expect(getHeightDuration(previous, next)).toBe(duration);
});
