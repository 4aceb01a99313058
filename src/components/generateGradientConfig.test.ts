/*
 * Pins the exact stops of the gradient, in both directions. In the strings, `1.000` is the fade's
 * own end and a bare `1` an opaque stop.
 */
import { generateGradientConfig } from './generateGradientConfig';

test('the fade is soft, and followed by opaque stops', () => {
  const { colors, locations } = generateGradientConfig({ color: 'white' });
  const alphas = colors.map((color) => /^rgba\(255, 255, 255, (.+)\)$/.exec(color)?.[1]);
  expect(alphas.slice(0, 12).join(' ')).toBe(
    '0.000 0.020 0.080 0.180 0.320 0.500 0.680 0.820 0.920 0.980 1.000 1',
  );
  // 11 fade stops and 10 opaque ones make 21, so neighbours lie 1 / 20 = 0.05 apart.
  expect(locations).toHaveLength(21);
  expect([locations[1], locations.at(-1)]).toEqual([0.05, 1]);
});

test('reversed, the opaque stops come first', () => {
  // Any colour but `white` gives black.
  const { colors } = generateGradientConfig({ color: 'grey', reversed: true });
  expect([colors[9], colors[10], colors.at(-1)]).toEqual([
    'rgba(0, 0, 0, 1)',
    'rgba(0, 0, 0, 1.000)',
    'rgba(0, 0, 0, 0.000)',
  ]);
});
