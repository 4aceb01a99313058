/*
 * Takes the hook through mount, a change of the store and the app's move to the background.
 */
import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { act, renderHook } from '@testing-library/react';
import { useAreTickersUpToDate } from './useAreTickersUpToDate';

test('is false at mount, follows each change of the store, and is false once the app sleeps', () => {
  // Set before the mount, so the first false shows that a value already there is not taken over.
  tickersStore$.tickersUpdated.set(true);
  const { result } = renderHook(useAreTickersUpToDate);
  expect(result.current).toBe(false);

  // Goes through false first because setting true over true would be no change to follow.
  act(() => tickersStore$.tickersUpdated.set(false));
  act(() => tickersStore$.tickersUpdated.set(true));
  expect(result.current).toBe(true);

  // The getter has to be replaced before the event, which itself carries no state.
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(result.current).toBe(false);
});
