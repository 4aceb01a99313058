import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { DAY_MS, type Trader } from '../../trade/payment';
import { trackConditions } from '../conditions';
import { findEnrolment } from '../enrolments';
import type { PlanType } from '../planType';

const MINIMUM_VOLUME = '500';

const COMPETITIONS = [
  { name: 'summer_competition', endsInDays: 18.3, asset: 'SOL' },
  { name: 'spring_competition', endsInDays: -2.2, asset: 'BTC' },
];

const usd = (amount: string) => ({ asset: 'USD', amount });

function toPlan(trader: Trader, { name, endsInDays, asset }: (typeof COMPETITIONS)[number]) {
  const { world } = trader;
  const end = world.startedAt + endsInDays * DAY_MS;
  const conditions = [{ combined_trade_volume: usd(MINIMUM_VOLUME) }];
  const enrolment = findEnrolment(trader, name);
  const progress =
    enrolment && trackConditions(trader, { from: enrolment.joinedAt, until: end }, conditions);
  const plan: IncentivePlan = {
    name,
    plan_type: 'trading_challenge',
    conditions,
    reward: 'nothing',
    expiry: { fixed: new Date(end).toISOString() },
    trading_challenge_plan_info: {
      tracked_assets: [{ name: asset, class: 'currency' }],
      prize_pools: [
        { top_rank: 1, bottom_rank: 1, pool_size: { direct: usd('5000') } },
        { top_rank: 2, bottom_rank: 10, pool_size: { direct: usd('9000') } },
        { top_rank: 11, pool_size: { direct: usd('6000') } },
      ],
      qualifying_product: 'spot',
      max_reward_amount: usd('5000'),
      min_volume_threshold: { amount: MINIMUM_VOLUME },
    },
    ...(progress && {
      instance: {
        reward_status: progress.completedAt ? 'initial_conditions_met' : 'incomplete',
        completed: false,
        expired: world.now() > end,
        condition_progress: progress.reports,
        trading_challenge: { total_volume: { amount: progress.reports[0]?.amount ?? '0' } },
      },
    }),
  };
  return plan;
}

export const competition: PlanType = {
  plansOf: (trader) => COMPETITIONS.map((each) => toPlan(trader, each)),
};
