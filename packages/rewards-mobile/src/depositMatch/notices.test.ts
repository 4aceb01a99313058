/*
 * Checks which notice a deposit match calls for, and how the device's record holds back those
 * already shown. `Date.now` is fixed before each test and restored afterwards, so that limits can
 * be tried to the millisecond.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import { persistentStorage } from '@frontend/storage';
import type { IncentiveRewardStatus } from '@frontend/zweb-internal-handlers';
import { act, renderHook } from '@testing-library/react';
import { getPlansRequiringNotification } from './getPlansRequiringNotification';
import {
  DEPOSIT_MATCH_GRACE_PERIOD_STATE,
  GRACE_PERIOD_DISPLAY_THROTTLE_MS,
  useDepositMatchStorage,
} from './useDepositMatchStorage';

/**
 * In seconds, like the plans' dates here; the clock and the function under test take milliseconds,
 * hence the factor of 1000.
 */
const NOW = 1_800_000_000;
const setTime = (milliseconds: number) => jest.spyOn(Date, 'now').mockReturnValue(milliseconds);

beforeEach(() => setTime(NOW * 1000));
afterEach(() => jest.restoreAllMocks());

const clawedBack = { reward_status: 'clawed_back' };

// In the third case the grace period wins although the reward is already clawed back. One second
// past its end, the clawback is told instead, provided that the hold end is later than `NOW`.
test.each<[IncentivePlan['deposit_match'], IncentiveRewardStatus, number, string | undefined]>([
  [undefined, 'granted', NOW + 1, undefined],
  [{ grace_period_ends_at: NOW }, 'granted', NOW + 1, undefined],
  [{ ...clawedBack, grace_period_ends_at: NOW + 1 }, 'granted', NOW + 1, 'gracePeriod'],
  [{ ...clawedBack, grace_period_ends_at: NOW - 1 }, 'granted', NOW + 1, 'clawBack'],
  [clawedBack, 'granted', NOW, undefined],
  [clawedBack, 'granted', 0, undefined],
  [clawedBack, 'suspended', NOW + 1, undefined],
])('%j, %s and held until %s, needs: %s', (deposit_match, reward_status, holdEnd, type) => {
  const plan: IncentivePlan = {
    name: 'match',
    plan_type: 'deposit_match',
    conditions: [],
    reward: 'nothing',
    instance: { reward_status, completed: true, expired: false },
    deposit_match,
    deposit_match_plan_info: { reward_hold_ends_at: holdEnd },
  };
  expect(getPlansRequiringNotification([plan], NOW * 1000)[0]?.type).toBe(type);
});

test('a grace period is told every twelve hours and a clawback once, each promotion by itself', () => {
  const { result } = renderHook(useDepositMatchStorage);
  act(() => {
    result.current.markGracePeriodShown('spring');
    result.current.markClawbackShown('spring');
    result.current.markClawbackShown('summer');
  });
  // Read after `act`, so that these functions see the marked state; those of the first render
  // would still hold the old one. They read the clock when called, so moving it needs no new
  // render.
  const { canShowGracePeriod, canShowClawback } = result.current;
  setTime(NOW * 1000 + GRACE_PERIOD_DISPLAY_THROTTLE_MS - 1);
  expect(['spring', 'summer'].map(canShowGracePeriod)).toEqual([false, true]);
  setTime(NOW * 1000 + GRACE_PERIOD_DISPLAY_THROTTLE_MS);
  expect(canShowGracePeriod('spring')).toBe(true);
  expect(['spring', 'summer', 'autumn'].map(canShowClawback)).toEqual([false, false, true]);
});

test.each(['{', '{"plans":null}'])('the damaged record %s counts as empty', (text) => {
  // The first text isn't JSON; the second is, but its `plans` fails the schema. Marking must still
  // work afterwards.
  persistentStorage.set(DEPOSIT_MATCH_GRACE_PERIOD_STATE, text);
  const { result } = renderHook(useDepositMatchStorage);
  expect(result.current.canShowClawback('spring')).toBe(true);
  act(() => result.current.markClawbackShown('spring'));
  expect(result.current.canShowClawback('spring')).toBe(false);
});
