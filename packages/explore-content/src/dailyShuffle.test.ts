/** @jest-environment node */
import { getDailySeed, seededShuffle } from './dailyShuffle';

test.each([
  [20089, 'edcab'],
  [20090, 'abedc'],
])('seed %d orders the letters as %s', (seed, expected) => {
  const letters = ['a', 'b', 'c', 'd', 'e'];
  expect(seededShuffle(letters, seed).join('')).toBe(expected);
  expect(letters.join('')).toBe('abcde');
});

test('the first draws of the generator are the published ones', () => {
  // With a list this long, the last entry lands at the drawn share of the length.
  const list = Array.from({ length: 1_000_000 }, (_, index) => index);
  expect(seededShuffle(list, 1).at(-1)).toBe(627_073);
  expect(seededShuffle(list, 0).at(-1)).toBe(266_429);
});

test('the seed changes at midnight of universal time', () => {
  jest.useFakeTimers({ now: Date.parse('2025-01-01T23:59:59.999Z') });
  expect(getDailySeed(Date.now())).toBe(20089);
  jest.setSystemTime(Date.parse('2025-01-02T00:00:00Z'));
  expect(getDailySeed(Date.now())).toBe(20090);
  jest.useRealTimers();
});
