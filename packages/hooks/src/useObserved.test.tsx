/*
 * Covers which changes make the hook render again: those to the value last read, including an
 * object altered in place, but not those to anything else.
 */
import { observable } from '@legendapp/state';
import { act, renderHook } from '@testing-library/react';
import { useObserved } from './useObserved';

test('what is shown follows each kind of change, and nothing else', () => {
  const state$ = observable({ first: { count: 1 }, second: { count: 5 }, unread: 0 });
  const read = jest.fn((of: 'first' | 'second') => useObserved(() => state$[of].count.get()));
  const { result, rerender } = renderHook(read, { initialProps: 'first' });
  act(() => state$.first.count.set(2));
  expect(result.current).toBe(2);
  rerender('second');
  expect(result.current).toBe(5);
  const renders = read.mock.calls.length;
  // None of these may render: the first count is no longer read, the second already is 5, and the
  // last never was read.
  act(() => {
    state$.first.count.set(3);
    state$.unread.set(1);
    state$.second.count.set(5);
  });
  expect(read).toHaveBeenCalledTimes(renders);
});

test('an object that is changed in place counts as another', () => {
  const list$ = observable(['a']);
  const { result } = renderHook(() => useObserved(list$).join());
  act(() => void list$.push('b'));
  expect(result.current).toBe('a,b');
});
