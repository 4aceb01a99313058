/*
 * Checks the pure helpers for preferences, with no store or backend: reading one stored value with
 * a fallback, and merging, adding to and taking from the lists of favourite pairs.
 */
import { extractAccountPreferencesValue, syncPairs, uniqPairs, updatePairs } from '..';

const pairs = (...instruments: string[]) => instruments.map((instrument) => ({ instrument }));

test.each([
  [{ value: false }, false],
  [{ value: 0 }, 0],
  [{ value: '' }, ''],
  [{ value: null }, 'fallback'],
  [undefined, 'fallback'],
])('of the entry %j the value is %j', (entry, value) => {
  // For the undefined row this leaves the whole map undefined, so that row tests missing
  // preferences and not a missing entry.
  const preferences = entry && { key: { ...entry, is_valid: true } };
  expect(extractAccountPreferencesValue<unknown>(preferences, 'key', 'fallback')).toBe(value);
  expect(extractAccountPreferencesValue(undefined, 'key')).toBeNull();
});

test('an instrument stands once in each list, where it came first', () => {
  expect(uniqPairs([{ instrument: 'a' }, ...pairs('b', 'a')])).toEqual(pairs('a', 'b'));
  // "margin" is not a category that the sync knows, and has to come through untouched.
  const existing = { spot: pairs('b', 'a'), margin: pairs('m') };
  expect(syncPairs(['a', 'c'], [], ['o', 'o'], existing)).toEqual({
    spot: pairs('b', 'a', 'c'),
    futures: [],
    otc: pairs('o'),
    margin: pairs('m'),
  });
  // Without existing lists nothing is merged, so the repeated 'a' stays twice.
  expect(syncPairs(['a', 'a'], [], [])).toEqual({ spot: pairs('a', 'a'), futures: [], otc: [] });
});

test.each([
  ['ADD', { spot: pairs('a', 'b') }, { spot: pairs('a', 'b'), futures: pairs('a') }],
  ['ADD', undefined, { spot: pairs('a'), futures: pairs('a') }],
  ['REMOVE', { spot: pairs('a', 'b'), otc: pairs('a') }, { spot: pairs('b'), otc: pairs('a') }],
  ['REMOVE', null, null],
])('%s "a" in spot and futures of %j', (action, existing, updated) => {
  // In the REMOVE row "futures" has no list and gets none, and "otc" keeps its 'a' because it was
  // not asked for.
  expect(updatePairs('a', ['spot', 'futures'], action, existing)).toEqual(updated);
});
