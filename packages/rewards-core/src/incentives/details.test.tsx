/*
 * Checks which plan the details hook holds on to while its list changes, and how a reward is
 * written as a share of the traded volume.
 */
import { act, renderHook } from '@testing-library/react';
import { formatRewardShare, useIncentiveDetailsCore } from './index';
import type { UserIncentiveListResult } from './useUserIncentiveListCore';

const plan = (name: string, plan_type = 'trade_and_get') => ({
  name,
  plan_type,
  conditions: [],
  reward: 'nothing' as const,
});

const listOf = (...data: UserIncentiveListResult['data']): UserIncentiveListResult => ({
  isEnabled: true,
  isAvailable: data.length > 0,
  isLoading: false,
  isTriedAgain: false,
  isRefreshing: false,
  refetch: async () => {},
  error: null,
  isContentMissing: false,
  data,
});

test('a plan stays on screen while its list reloads or lacks it, until another is asked for', () => {
  const { result, rerender } = renderHook(
    ({ id, list }) => useIncentiveDetailsCore(id, list).incentiveDetails?.plan_type,
    { initialProps: { id: 'A', list: listOf(plan('A')) } },
  );
  // Returns the plan type after the rerender, so that each expectation below is one step in a
  // sequence and depends on the steps before it.
  const show = (id: string, list: UserIncentiveListResult) => {
    act(() => rerender({ id, list }));
    return result.current;
  };
  expect(result.current).toBe('trade_and_get');
  expect(show('A', listOf())).toBe('trade_and_get');
  expect(show('A', listOf(plan('A', 'lottery')))).toBe('lottery');
  // A list that carries an error doesn't replace the plan, even though it has data.
  expect(show('A', { ...listOf(plan('A', 'late')), error: new Error() as never })).toBe('lottery');
  expect(show('B', listOf(plan('A')))).toBeUndefined();
  // Asking for B dropped the plan kept for A, so an empty list now leaves nothing to show.
  expect(show('A', listOf())).toBeUndefined();
});

// 25 of 1000 is 2.5%, and 1 of 3 is cut to one decimal. A reward of zero, or a volume that is zero
// or missing, gives an empty text.
test.each([
  [25, '1000', '2.5%'],
  [50, '1000', '5%'],
  [1, '3', '33.3%'],
  [5.8, '100', '5.8%'],
  [0, '3', ''],
  [1, '0', ''],
  [1, undefined, ''],
])('a reward of %p for trades of %p is %p', (reward, volume, text) => {
  expect(formatRewardShare(reward, volume)).toBe(text);
});
