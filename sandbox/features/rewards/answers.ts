import {
  enrollIncentive,
  getBixobacks,
  getLeaderboardContext,
  getSpinHistory,
  getUserDepositMatchData,
  listIncentivePlans,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts, isTrue } from '../../core/input';
import { dollarPrice } from '../market/prices';
import { entriesOf } from '../portfolio/ledger';
import { findCompetition } from './competitions/competitions';
import { leaderboardOf } from './competitions/standings';
import { enrol, plansOf } from './plans';
import { depositMatchDataOf } from './planTypes/depositMatch';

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

export const rewardAnswers = [
  answer(listIncentivePlans, (call) => {
    const { enrolled, plan_types } = call.query;
    return plansOf(call).filter(
      ({ instance, plan_type }) =>
        (enrolled === undefined || isTrue(enrolled) === Boolean(instance)) &&
        (!plan_types || asTexts(plan_types).includes(plan_type)),
    );
  }),
  answer(enrollIncentive, (call) => enrol(call, call.path.planName)),
  answer(getLeaderboardContext, (call) => leaderboardOf(call, findCompetition(call.path.planName))),
  answer(getBixobacks, () => ({ percentage: '3' })),
  answer(getUserDepositMatchData, (call) => ({ entries: depositMatchDataOf(call) })),
  answer(getSpinHistory, (call) => ({
    status: tradeVolumeOf(call).isZero()
      ? ('not_traded' as const)
      : ('can_play_first_time' as const),
  })),
];
