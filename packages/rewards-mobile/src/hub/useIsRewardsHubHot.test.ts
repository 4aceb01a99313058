/*
 * Runs one mounted hook through a sequence of news and dismissals, so each expectation rests on
 * what the earlier steps left in storage.
 */
import { act, renderHook } from '@testing-library/react';
import { markReferralsAsHot, useIsRewardsHubHot } from './useIsRewardsHubHot';

test('the hub is hot for a spin, a new promotion or news of referrals, until it is looked at', () => {
  const { result, rerender } = renderHook(useIsRewardsHubHot, {
    initialProps: { activeIncentives: ['a'] } as Parameters<typeof useIsRewardsHubHot>[0],
  });
  const isHot = (news: Parameters<typeof useIsRewardsHubHot>[0]) => {
    rerender(news);
    return result.current.isHot;
  };
  const dismiss = () => act(() => result.current.dismiss());

  expect(isHot({ canSpin: true, activeIncentives: ['a'] })).toBe(true);
  // With a spin open this stores nothing, so "a" is still unseen and keeps the hub hot in the next
  // check.
  dismiss();
  expect(isHot({ activeIncentives: ['a'] })).toBe(true);
  dismiss();
  expect(isHot({ activeIncentives: ['a'] })).toBe(false);
  expect(isHot({ activeIncentives: ['a', 'b'] })).toBe(true);
  dismiss();
  expect(isHot({ activeIncentives: ['a'] })).toBe(false);

  act(markReferralsAsHot);
  // The stored mark counts only together with a user type.
  expect(isHot({})).toBe(false);
  expect(isHot({ referralUserType: 'referrer' })).toBe(true);
  dismiss();
  expect(isHot({ referralUserType: 'referrer' })).toBe(false);
});
