/*
 * Pins how getLegendText writes text that is no number, a zero, a negative number and a missing
 * value.
 */
import { getLegendText } from './LegendSharedText';

test.each([
  ['abc', {}, '-'],
  [0, {}, '$0'],
  [-5, { avoidNegativeNumbers: true }, '$5'],
  [undefined, { showNoValue: 'nothing', showDot: true }, ' ·'],
] as const)('the legend of %p with %j', (value, options, text) => {
  expect(getLegendText(value, { ...options, formatter: (shown) => `$${shown}` })).toBe(text);
});
