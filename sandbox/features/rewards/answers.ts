import {
  getSpinHistory,
  getUserStatus,
  type IncentivePlan,
  listIncentivePlans,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts, isTrue } from '../../core/input';
import { dollarPrice } from '../market/prices';
import { entriesOf } from '../portfolio/ledger';
import { lossProtectionPlansOf } from './lossProtection';
import { isIn } from './situations';

const PLAN_DURATION_MS = 30 * 86_400_000;
const GRACE_PERIOD_MS = 3 * 86_400_000;
const FIRST_TRADE_DOLLARS = '20';
const DOLLARS_PER_POINT = 10;

/** In US dollars, at the price of each trade's day. */
const tradeVolumeOf = ({ world, customer }: CustomerCall): Decimal =>
  Decimal.sum(
    0,
    ...entriesOf(world, customer).flatMap(({ status, time, spend, receive }) =>
      status === 'successful' && spend && receive
        ? [spend.amount.mul(dollarPrice(world, spend.asset, time))]
        : [],
    ),
  );

/** A customer who was paid the match and withdrew too much while it was still held. */
function matchEnrolmentOf(call: CustomerCall): Partial<IncentivePlan> {
  const isClawedBack = isIn(call, 'clawedBack');
  if (!isClawedBack && !isIn(call, 'gracePeriod')) return {};
  const secondsAfter = (duration: number) => (call.world.startedAt + duration) / 1000;
  return {
    instance: { reward_status: 'granted', completed: true, expired: false },
    deposit_match: isClawedBack
      ? { reward_status: 'clawed_back' }
      : { reward_status: 'active', grace_period_ends_at: secondsAfter(GRACE_PERIOD_MS) },
    deposit_match_plan_info: { reward_hold_ends_at: secondsAfter(PLAN_DURATION_MS) },
  };
}

/** Named as in the content service, which has their texts. */
function plansOf(call: CustomerCall): IncentivePlan[] {
  const plan_expiry_date = new Date(call.world.startedAt + PLAN_DURATION_MS).toISOString();
  const completed = tradeVolumeOf(call).gte(FIRST_TRADE_DOLLARS);
  return [
    {
      name: 'deposit_match_spring',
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
      plan_expiry_date,
      ...matchEnrolmentOf(call),
    },
    {
      name: 'first_trade_bonus',
      plan_type: 'trade_and_get',
      conditions: [{ combined_trade_volume: { asset: 'USD', amount: FIRST_TRADE_DOLLARS } }],
      reward: { denominated_asset_transfer: { from: 'USD', to: 'USDG', amount: '10' } },
      plan_expiry_date,
      instance: {
        reward_status: completed ? 'scheduled' : 'incomplete',
        completed,
        expired: false,
      },
    },
    ...lossProtectionPlansOf(call),
  ];
}

export const rewardAnswers = [
  answer(listIncentivePlans, (call) => {
    const { enrolled, plan_types } = call.query;
    return plansOf(call).filter(
      ({ instance, plan_type }) =>
        (enrolled === undefined || isTrue(enrolled) === Boolean(instance)) &&
        (!plan_types || asTexts(plan_types).includes(plan_type)),
    );
  }),
  answer(getSpinHistory, (call) => ({
    status: tradeVolumeOf(call).isZero()
      ? ('not_traded' as const)
      : ('can_play_first_time' as const),
  })),
  answer(getUserStatus, (call) => ({
    tierPoints: tradeVolumeOf(call).divToInt(DOLLARS_PER_POINT).toNumber(),
  })),
];
