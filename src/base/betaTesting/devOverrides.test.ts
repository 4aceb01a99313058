/*
 * Checks that setting an override and taking it away with null affects no other key.
 */
import { getDevOverrides, setDevOverride } from './devOverrides';

test('an override holds until it is taken away', () => {
  setDevOverride('flag', false);
  const before = getDevOverrides();
  expect(before).toEqual({ flag: false });
  // Removing a key that was never set still builds a new map, equal to the old one but not the
  // same object.
  setDevOverride('other', null);
  expect(getDevOverrides()).toEqual(before);
  expect(getDevOverrides()).not.toBe(before);
  setDevOverride('flag', null);
  expect(getDevOverrides()).toEqual({});
});
