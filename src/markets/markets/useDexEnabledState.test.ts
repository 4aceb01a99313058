/*
 * Checks which flag value a user ends up with as flags load and users change. The hook's inputs
 * are mocked: each read sets the flag, the loading state and the user, then renders the hook
 * afresh. What carries over between reads is the module's memory, so the order of the expectations
 * matters.
 */
import {
  useDetailedBooleanFlag,
  useIsLdSynchronized,
} from '@frontend/monorepo-feature-flags-legacy';
import { renderHook } from '@testing-library/react';
import { useSelector } from 'react-redux';
import { resetDexEnabledCacheForTests, useIsDexEnabled } from './useDexEnabledState';

jest.mock('@frontend/monorepo-feature-flags-legacy', () => ({
  useDetailedBooleanFlag: jest.fn(),
  useIsLdSynchronized: jest.fn(),
}));
jest.mock('@frontend/monorepo-user-account-legacy', () => ({}));
jest.mock('react-redux', () => ({ useSelector: jest.fn() }));

// That memory outlives a rendered hook.
beforeEach(resetDexEnabledCacheForTests);

function read(user: string, flags: 'pending' | 'success', value: boolean) {
  const flag = { value, default: false, source: 'live', isError: false, lastUpdate: 0 };
  jest.mocked(useDetailedBooleanFlag).mockReturnValue(flag);
  jest.mocked(useIsLdSynchronized).mockReturnValue(flags);
  jest.mocked(useSelector).mockReturnValue(user);
  return renderHook(useIsDexEnabled).result.current;
}

test('each user keeps the first value that was loaded for them', () => {
  expect(read('first', 'pending', false)).toBe(false);
  expect(read('first', 'success', true)).toBe(true);
  expect(read('first', 'success', false)).toBe(true);

  // The flags are still the first user's.
  expect(read('second', 'success', true)).toBe(true);
  expect(read('second', 'pending', true)).toBe(true);
  // The pending read just before armed the capture again, so this false is the first value kept
  // for the second user.
  expect(read('second', 'success', false)).toBe(false);
  expect(read('second', 'success', true)).toBe(false);
});
