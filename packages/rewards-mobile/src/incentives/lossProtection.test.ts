/*
 * Checks, row by row, which status a loss protection plan gets from its trade state, reward status
 * and end, and whether the protection can be started. Only the first row can: waiting, with time
 * left.
 */
import type { IncentivePlan, IncentivePlanStatus } from '@frontend/rewards-core';
import type { IncentiveRewardStatus } from '@frontend/zweb-internal-handlers';
import { canStartLossProtectionIncentive, getLossProtectionStatus } from './lossProtection';

type LossProtection = NonNullable<NonNullable<IncentivePlan['instance']>['loss_protection']>;
type LossProtectionState = LossProtection['first_trade']['state'];

/**
 * Far enough from today on either side for the real clock to be used below.
 */
const [PAST, FUTURE] = ['2001-01-01T00:00:00Z', '2101-01-01T00:00:00Z'];

test.each<[LossProtectionState, IncentiveRewardStatus, string, IncentivePlanStatus, boolean]>([
  ['waiting', 'incomplete', FUTURE, 'enrolled', true],
  ['waiting', 'incomplete', PAST, 'expired', false],
  ['waiting', 'disabled', FUTURE, 'ineligible', false],
  ['running', 'incomplete', FUTURE, 'enrolled', false],
  ['suspended_no_trade', 'suspended', FUTURE, 'expired', false],
  ['suspended_deficit', 'incomplete', FUTURE, 'ineligible', false],
  ['complete', 'scheduled', PAST, 'pendingPayout', false],
  ['complete', 'granted', PAST, 'completed', false],
])('%s and %s until %s is %s', (state, reward_status, end, status, canStart) => {
  // No plan_expiry_date is needed, since with an instance only the end of the first trade is
  // compared with the time.
  const plan: IncentivePlan = {
    name: 'plan',
    plan_type: 'loss_protection',
    conditions: [],
    reward: 'nothing',
    instance: {
      reward_status,
      completed: false,
      expired: false,
      loss_protection: { first_trade: { state, timestamps: { end } } },
    },
  };
  expect(getLossProtectionStatus(plan, Date.now())).toBe(status);
  expect(canStartLossProtectionIncentive(plan, Date.now())).toBe(canStart);
});
