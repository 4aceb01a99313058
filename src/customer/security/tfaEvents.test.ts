/*
 * Checks how listeners come and go: a replaced or unmounted one hears nothing, and a value emitted
 * before a screen shows isn't kept for it.
 */
import { act, renderHook } from '@testing-library/react';
import {
  emitTfaChange,
  emitTfaIsLoadingChange,
  useOnTfaComplete,
  useTfaIsLoading,
} from './tfaEvents';

test('a completion reaches only the latest listener of a screen that is still there', () => {
  const [former, latest] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = renderHook(useOnTfaComplete, { initialProps: former });
  // The new listener makes the effect run again, which first unsubscribes `former`.
  rerender(latest);
  emitTfaChange('code', 'method');
  unmount();
  emitTfaChange('too', 'late');
  expect([former.mock.calls, latest.mock.calls]).toEqual([[], [['code', 'method']]]);
});

test('a screen follows the loading state from the moment it shows', () => {
  emitTfaIsLoadingChange(true);
  const { result } = renderHook(() => useTfaIsLoading(false));
  // The earlier `true` had no listener, so the initial value stands.
  expect(result.current).toBe(false);
  act(() => emitTfaIsLoadingChange(true));
  expect(result.current).toBe(true);
});
