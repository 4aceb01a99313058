/*
 * Checks which step useLastCompletedStep reports as completion, grant, payout and expiry vary.
 * Each row builds a plan, renders the hook once and compares its result with the row's last
 * number.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import { renderHook } from '@testing-library/react';
import { useLastCompletedStep } from './useLastCompletedStep';

const NOW = Date.parse('2030-05-01T12:00:00Z');
// Some rows differ by a single millisecond around the expiry, so a moving clock could change their
// outcome.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW));
afterEach(() => jest.restoreAllMocks());

type Match = NonNullable<IncentivePlan['deposit_match']>;
type Status = NonNullable<IncentivePlan['instance']>['reward_status'];

const paid = (amount: string): Match => ({ reward_payout: { amount } });

// The last two numbers are the milliseconds from NOW to the expiry, negative once it has passed,
// and the expected step.
test.each<[string, boolean, Status, Match, number, number]>([
  ['nothing is met yet', false, 'granted', paid('5'), 1, 1],
  ['the reward is paid', true, 'granted', paid('5'), 1, 4],
  [
    'nothing was paid and the plan is closed',
    true,
    'granted',
    { ...paid('0'), plan_completed: true },
    1,
    3,
  ],
  ['the promotion is over', true, 'granted', {}, -1, 3],
  ['it ends at this very moment', true, 'granted', {}, 0, 1],
  ['it still runs', true, 'granted', {}, 1, 2],
  ['the reward isn’t granted', true, 'incomplete', {}, 1, 1],
])('when %s, that is the step', (_case, completed, reward_status, deposit_match, offset, step) => {
  const incentiveDetails: IncentivePlan = {
    name: 'deposit-match-10-25',
    plan_type: 'deposit_match',
    conditions: [],
    reward: 'nothing',
    instance: { completed, reward_status, expired: false },
    deposit_match,
  };
  // toISOString keeps milliseconds, so an offset of 1 ends in 12:00:00.001Z and still lies ahead
  // of NOW.
  const incentiveExpiresAt = new Date(NOW + offset).toISOString();
  const { result } = renderHook(useLastCompletedStep, {
    initialProps: { incentiveDetails, incentiveExpiresAt },
  });
  expect(result.current).toBe(step);
});
