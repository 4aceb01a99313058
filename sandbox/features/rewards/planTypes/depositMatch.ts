import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { DAY_MS, type Trader } from '../../trade/payment';
import { findEnrolment } from '../enrolments';
import type { PlanType } from '../planType';
import { isIn } from '../situations';

const PLAN_DURATION_MS = 30 * DAY_MS;
const GRACE_PERIOD_MS = 3 * DAY_MS;

/** A customer who was paid the match and withdrew too much while it was still held. */
function matchEnrolmentOf(trader: Trader): Partial<IncentivePlan> {
  const isClawedBack = isIn(trader, 'clawedBack');
  const { startedAt } = trader.world;
  const secondsAfter = (duration: number) => (startedAt + duration) / 1000;
  if (isClawedBack || isIn(trader, 'gracePeriod')) {
    return {
      instance: { reward_status: 'granted', completed: true, expired: false },
      deposit_match: isClawedBack
        ? { reward_status: 'clawed_back' }
        : { reward_status: 'active', grace_period_ends_at: secondsAfter(GRACE_PERIOD_MS) },
      deposit_match_plan_info: { reward_hold_ends_at: secondsAfter(PLAN_DURATION_MS) },
    };
  }
  if (!findEnrolment(trader, 'deposit-match-spring')) return {};
  return {
    instance: { reward_status: 'incomplete', completed: false, expired: false },
    deposit_match: { reward_status: 'active' },
  };
}

export const depositMatch: PlanType = {
  plansOf: (trader) => [
    {
      name: 'deposit-match-spring',
      plan_type: 'deposit_match',
      conditions: [
        {
          asset_deposit: {
            asset_amount: { asset: 'USD', amount: '50' },
            accepted_method_names: [],
          },
        },
      ],
      reward: { asset_transfer: { asset: 'USD', amount: '50' } },
      plan_expiry_date: new Date(trader.world.startedAt + PLAN_DURATION_MS).toISOString(),
      ...matchEnrolmentOf(trader),
    },
  ],
};
