/**
 * Checks that the transformer's cache key splits platforms just as far as a source needs: each
 * source is keyed per platform, and platforms with equal keys share one compilation.
 */
const { createTransformer } = require('./transformer');

const PLATFORMS = ['web', 'ios', 'android'];

test.each([
  [
    'once for all platforms',
    'import { sum } from "./sum"; export const two = sum(1, 1);',
    'web,web,web',
  ],
  ['once for both phones', 'import { View } from "react-native";', 'web,ios,ios'],
  ['for each platform', 'export const isWeb = process.env.EXPO_OS === "web";', 'web,ios,android'],
])('is compiled %s: %s', (_, source, expected) => {
  const keys = PLATFORMS.map((platform) =>
    createTransformer({ platform }).getCacheKey(source, `${__dirname}/source.ts`, {}),
  );
  // Keys A, B, B become web,ios,ios.
  const firstWithKey = keys.map((key) => PLATFORMS[keys.indexOf(key)]);
  expect(firstWithKey.join()).toBe(expected);
});
