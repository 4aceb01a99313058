/*
 * Switches stock lending on and off for customers with a stock account, and tells those enrolled
 * what they earn. The sums are worked out from the enrolment status, which makes the order of
 * steps matter when lending stops. A job makes the payouts, and what is still unpaid is reported
 * as a claim.
 */
import { getEquityRewards, setStockLending } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import { hasStockAccount, readStockAccount } from '../market/equities';
import { lendingStatusOf, setLending } from './enrolment';
import {
  keepEarned,
  nextPayoutAt,
  payDueLendingRewards,
  rewardsOf,
  totalPaidTo,
  unpaidTo,
} from './rewards';

export const stockLending = defineFeature({
  answers: [
    answer(setStockLending, (call) => {
      if (!hasStockAccount(call)) throw new Refusal('No stock account', { status: 403 });
      const isEnabled = call.body.enabled === true;
      // Must come before setLending: the sum counts current earnings only while the status is
      // enabled. Repeated when lending is already off, it stores the same sum again.
      if (!isEnabled) keepEarned(call);
      setLending(call, isEnabled);
      return readStockAccount(call);
    }),
    answer(getEquityRewards, (call) => {
      if (lendingStatusOf(call) !== 'enabled') throw new Refusal('Not enrolled in stock lending');
      const rewards = rewardsOf(call, 1);
      return {
        since_last_trading_day_rewards: Object.fromEntries(
          rewards.map(([symbol, reward]) => [symbol, reward.toFixed(4)]),
        ),
        total_paid: totalPaidTo(call).toFixed(),
        next_payout_date:
          rewards.length > 0 ? new Date(nextPayoutAt(call.world)).toISOString() : undefined,
      };
    }),
  ],
  jobs: [payDueLendingRewards],
  claims: (resident) => [{ type: 'rewards', dollars: unpaidTo(resident) }],
});
