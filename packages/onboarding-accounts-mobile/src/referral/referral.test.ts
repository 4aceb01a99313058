/*
 * Checks the referral rules without a server: eligibility by place, the choice of warning, the
 * words of the notice and the expiry of a code. The first three are tables of inputs and results
 * for plain functions, and the last drives a hook with a fake clock.
 */
import { act, renderHook } from '@testing-library/react';
import { t } from '../texts';
import { getPlanTexts, type NoticedPlan } from './getPlanTexts';
import { chooseReferralWarning } from './ReferralsToast';
import { useCodeExpiration } from './useCodeExpiration';
import { isEligibleIn } from './useIsEligibleForReferral';

// The expiry test installs fake timers, which must not leak into other tests.
afterEach(() => jest.useRealTimers());

// The entry US:NY makes the US eligible while the region is unknown, but not with TX. The entry CA
// matches the country alone, so CA with ON is refused.
test.each([
  [undefined, undefined, null],
  [undefined, 'NY', false],
  ['US', undefined, true],
  ['US', 'NY', true],
  ['US', 'TX', false],
  ['CA', 'ON', false],
  ['FR', undefined, false],
])('a plan for CA and US:NY, in %s %s: %s', (countryCode, regionCode, expected) => {
  expect(isEligibleIn(['CA', 'US:NY'], { countryCode, regionCode })).toBe(expected);
});

test.each([
  [{ isEligible: null }, undefined],
  [{ referralPlanError: true }, 'LOCATION_UNAVAILABLE'],
  [{ restricted: true }, undefined],
  [{ baselCode: 'red', referralPlanError: true }, 'REFERRAL_PLAN_INVALID'],
])('the warning for %j is %s', (props, expected) => {
  // The base is an ineligible place, so the row with just a plan error still expects the place
  // warning.
  const base = { isEligible: false, referralPlanError: false, restricted: false, baselCode: null };
  expect(chooseReferralWarning({ ...base, ...props })).toBe(expected);
});

test.each<[NoticedPlan, string, RegExp]>([
  [{ type: 'default', rewardPerUser: { type: 'lotteryTickets' } }, '5', /friend enter a prize/],
  [{ type: 'default', hasRandomizedRewardAmount: true }, '5', /friend earn rewards/],
  [{ type: 'default' }, '$5', /pays \$5 once/],
  [{ type: 'default' }, '0', /pays a reward/],
  [{ type: 'affiliate', hasRandomizedRewardAmount: true }, '0', /offer rewards you/],
  [{ type: 'affiliate', hasMultipleRewards: true }, '5', /offer rewards each milestone/],
])('the notice of %j with the amount %s', (plan, rewardAmount, body) => {
  expect(getPlanTexts(t, plan, { rewardAmount }).body).toMatch(body);
});

test('a code expires just after two hours, and for good', () => {
  jest.useFakeTimers();
  // The account is 7,199 seconds old, one second short of two hours. The first tick reaches the
  // limit exactly and must not expire the code; the next one passes it.
  const { result, rerender } = renderHook(useCodeExpiration, {
    initialProps: { accountCreationDate: Date.now() - 7_199_000 },
  });
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(1000));
  // A fresh date would not be stale, but the hook has stopped checking and must keep its answer.
  rerender({ accountCreationDate: Date.now() });
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(true);
});
