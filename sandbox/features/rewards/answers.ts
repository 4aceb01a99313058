/*
 * Connects the reward requests to the modules that compute their answers. Plans are filtered here,
 * while enrolment, leaderboards and deposit matches are passed on with the call.
 */
import {
  enrollIncentive,
  getBixobacks,
  getLeaderboardContext,
  getUserDepositMatchData,
  listIncentivePlans,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asTexts, isTrue } from '../../core/input';
import { findCompetition } from './competitions/competitions';
import { leaderboardOf } from './competitions/standings';
import { enrol, plansOf } from './plans';
import { depositMatchDataOf } from './planTypes/depositMatch';

export const rewardAnswers = [
  answer(listIncentivePlans, (call) => {
    const { enrolled, plan_types } = call.query;
    // A filter that is missing lets every plan through. With "enrolled" given, a plan stays only
    // if having an instance agrees with it, so false lists those not yet joined.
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
];
