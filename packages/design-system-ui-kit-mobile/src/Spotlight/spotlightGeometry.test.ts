/** @jest-environment node */
import { tooltipTop } from './spotlightGeometry';

it.each([
  ['below what it explains', { y: 100, height: 60 }, 172],
  ['above it near the lower edge', { y: 640, height: 60 }, 528],
  ['clear of the status bar where neither side has room', { y: 60, height: 700 }, 62],
  ['on the screen when the anchor is beyond it', { y: 1200, height: 60 }, 654],
])('places the tooltip %s', (_, place, expected) => {
  const hole = { x: 0, width: 390, ...place };
  // A tooltip 100 high may start no lower than 800 - 34 - 12 - 100 = 654. The second case would
  // need 712 below, so it goes above: 640 - 12 - 100 = 528.
  expect(tooltipTop(hole, 100, 800, { top: 50, bottom: 34 })).toBe(expected);
});
