/*
 * Tests the two hooks behind the home list: how sections are joined and refreshed, and how often a
 * focus refetches. Focus is a plain variable here, and time runs on fake timers.
 */
import { renderHook } from '@testing-library/react';
import type { HomeListSection } from './HomeListSection';
import { useDelayedRefetchOnFocus } from './useDelayedRefetchOnFocus';
import { useHomeList } from './useHomeList';

/**
 * The prefix "mock" matters: Jest moves jest.mock above the imports and lets its factory use
 * outside variables only with such a name.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Having the flag among the dependencies makes a rerender act as a focus or a blur, cleanup
  // included.
  useFocusEffect: (effect: () => void) =>
    jest
      .requireActual('react')
      .useEffect(() => (mockIsFocused ? effect() : undefined), [effect, mockIsFocused]),
}));

afterEach(() => jest.useRealTimers());

const section = (id: string, handlers?: Partial<HomeListSection>): HomeListSection => ({
  id,
  items: [{ section: id, type: 'row' }],
  renderItem: () => null,
  keyExtractor: () => 'only',
  ...handlers,
});

test('the latest sections refresh in turn, past one that fails, and the last one loads more', async () => {
  const calls: string[] = [];
  const handlersOf = (id: string) => ({
    onEndReached: () => calls.push(`more ${id}`),
    async onRefresh() {
      calls.push(`start ${id}`);
      await Promise.resolve();
      calls.push(`end ${id}`);
      if (id === 'a') throw new Error('Offline');
    },
  });
  const { result, rerender } = renderHook(useHomeList, { initialProps: [section('a')] });
  // Taken before the rerender on purpose, to show that old callbacks reach the new sections.
  const { onRefresh, onEndReached } = result.current;
  rerender([section('a', handlersOf('a')), section('b', handlersOf('b')), section('c')]);
  await onRefresh();
  onEndReached();
  // 'b' loads more because 'c', though last, has no handler.
  expect(calls).toEqual(['start a', 'end a', 'start b', 'end b', 'more b']);

  const { data, keyExtractor } = result.current;
  const keys = [...data, { section: 'gone', type: 'row' }].map(keyExtractor);
  expect(keys).toEqual(['a:only', 'b:only', 'c:only', 'unknown-3']);
});

test('a focus refetches once in an interval, and a blur cancels the wait', () => {
  jest.useFakeTimers();
  const refetch = jest.fn();
  const { rerender } = renderHook(() => useDelayedRefetchOnFocus(refetch, true));
  const spend = (isFocused: boolean, seconds: number) => {
    mockIsFocused = isFocused;
    rerender();
    jest.advanceTimersByTime(seconds * 1000);
    return refetch.mock.calls.length;
  };
  // The first render refetches at 0 s. Focus returns at 5 s and waits out the remaining 10, so the
  // second refetch comes at 15 s.
  expect([spend(false, 5), spend(true, 9), spend(true, 1)]).toEqual([1, 1, 2]);
  // The blur at 17 s drops the waiting refetch; at 47 s the interval is long over, so focus
  // refetches at once.
  expect([spend(false, 1), spend(true, 1), spend(false, 30), spend(true, 0)]).toEqual([2, 2, 2, 3]);
});
