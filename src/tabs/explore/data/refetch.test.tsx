/*
 * Tests the refetch registry and the hook that refetches on focus. The clock is faked, so the
 * intervals are checked to the millisecond without waiting, and one mock serves as the refetch
 * function throughout, so a call for the wrong tab would be counted too.
 */
import { act, renderHook } from '@testing-library/react';
import { useRefetchOnFocus } from '../../content/useRefetchOnFocus';
import {
  exploreState,
  LONG_REFRESH_INTERVAL,
  registerRefetchFunction,
  SHORT_REFRESH_INTERVAL,
  triggerRefetchForTab,
  updateRefetchStatus,
  useRefetchExploreTabData,
} from './refetchRegistry';

const START = Date.parse('2026-03-01T12:00:00Z');
const refetch = jest.fn();
/**
 * Reads an entry without subscribing to the state.
 */
const entryOf = (key: string) => exploreState.peek().refetchFunctions[key];

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  // The registry lives at module level, so entries would otherwise carry over into the next test.
  exploreState.set({ refetchFunctions: {} });
  refetch.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a tab’s data is refetched once its interval has elapsed, and not twice', () => {
  expect(registerRefetchFunction('crypto', refetch, false, LONG_REFRESH_INTERVAL)).toBe(
    'crypto-150000',
  );
  // With an interval of 0 this entry is due at any time, so only its tab keeps it from being
  // refetched when 'crypto' is triggered.
  registerRefetchFunction('stock', refetch, false, 0);
  // 149,999 ms have passed, one short of the interval.
  jest.setSystemTime(START + LONG_REFRESH_INTERVAL - 1);
  triggerRefetchForTab('crypto');
  expect(refetch).not.toHaveBeenCalled();
  jest.setSystemTime(START + LONG_REFRESH_INTERVAL);
  triggerRefetchForTab('crypto');
  // The call before has set the time of the last refetch to now, so 0 ms have passed and nothing
  // is due.
  triggerRefetchForTab('crypto');
  expect(refetch).toHaveBeenCalledTimes(1);
});

test('what is being fetched is left alone, and the interval counts from the last fetch', () => {
  const key = registerRefetchFunction('all', refetch, false, SHORT_REFRESH_INTERVAL, 'lists');
  jest.setSystemTime(START + 20_000);
  updateRefetchStatus(key, true);
  // A key that was never registered is ignored and must not create an entry.
  updateRefetchStatus('unknown', true);
  expect(Object.keys(exploreState.peek().refetchFunctions)).toEqual(['lists']);
  // 40 seconds have passed since the fetch began, more than the interval of 30, so it is the
  // running fetch alone that holds the refetch back.
  jest.setSystemTime(START + 60_000);
  triggerRefetchForTab('all');
  expect(refetch).not.toHaveBeenCalled();
  expect(entryOf(key)?.lastRefetchTime).toBe(START + 20_000);
  // The end of a fetch leaves the time untouched. It still counts from second 20, so at second 60
  // the entry is due at once.
  updateRefetchStatus(key, false);
  triggerRefetchForTab('all');
  expect(refetch).toHaveBeenCalledTimes(1);
});

test('two tabs with one key share an entry, which is the last one’s and outlives the section', () => {
  const { rerender, unmount } = renderHook(
    ({ tab }: { tab: 'all' | 'crypto' }) =>
      useRefetchExploreTabData(tab, refetch, false, SHORT_REFRESH_INTERVAL, 'bundles'),
    { initialProps: { tab: 'all' } },
  );
  // The new tab writes over the entry with the same key. Unmounting leaves it there, as the effect
  // has no cleanup.
  rerender({ tab: 'crypto' });
  unmount();
  expect(entryOf('bundles')).toMatchObject({ exploreTab: 'crypto', dedupeKey: 'bundles' });
});

test('only the tab on show is refetched, when it turns stale or is returned to', () => {
  type Props = { isStale: boolean; currentTab: 'all' | 'crypto' };
  const { rerender } = renderHook(
    ({ isStale, currentTab }: Props) => useRefetchOnFocus(refetch, isStale, currentTab, 'crypto'),
    { initialProps: { isStale: true, currentTab: 'crypto' } as Props },
  );
  expect(refetch).not.toHaveBeenCalled();
  act(() => rerender({ isStale: false, currentTab: 'crypto' }));
  // The data turns stale while another tab is on show, which must not refetch it yet.
  act(() => rerender({ isStale: true, currentTab: 'all' }));
  expect(refetch).not.toHaveBeenCalled();
  // Returning to the tab makes up for it, with a single call.
  act(() => rerender({ isStale: true, currentTab: 'crypto' }));
  expect(refetch).toHaveBeenCalledTimes(1);
});
