/*
 * Checks that an undetermined reading after a failed one still counts as offline, while a
 * determined one stands by itself.
 */
import { isOnline, keepUnreachable } from './network';

const probe = (isInternetReachable: boolean | null) => ({ isConnected: true, isInternetReachable });

test.each([
  [null, null, true],
  [false, null, false],
  [false, true, true],
  [true, false, false],
])('after reachable %s and then %s, online is %s', (last, next, expected) => {
  expect(isOnline(keepUnreachable(probe(last), probe(next)))).toBe(expected);
});
