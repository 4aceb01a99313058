/*
 * Pays the rewards that conditions name, to the friend and, up to the plan's limit, to the
 * referrer. payReferrals can run any number of times, because it compares the steps that are due
 * with the payouts recorded by pay.
 */
import { type World, worldState } from '../../core/world';
import type { PayableReward } from '../rewards/conditions';
import { drawReward, payReward } from '../rewards/payReward';
import { type Enrolment, enrolments } from './enrolments';
import { findTerms } from './plans';
import { dueRewardsOf } from './progress';

export interface Payout {
  enrolment: Enrolment;
  to: 'friend' | 'referrer';
  time: number;
  /** What was drawn, where the plan draws. */
  reward: PayableReward;
}

const payoutsState = worldState(() => [] as Payout[]);

function pay(world: World, payout: Payout): void {
  const { enrolment, to, time, reward } = payout;
  const customer = enrolment[to];
  // A campaign has no referrer, so that side is neither recorded nor paid.
  if (!customer) return;
  payoutsState(world).push(payout);
  payReward(world, customer, { reward, time, rewardType: 'referrals' });
}

export const payoutsFor = (
  world: World,
  to: Payout['to'],
  isWanted: (enrolment: Enrolment) => boolean,
): Payout[] =>
  payoutsState(world).filter((payout) => payout.to === to && isWanted(payout.enrolment));

/** Pays both sides for each step as soon as it is done. */
export function payReferrals(world: World): void {
  for (const enrolment of enrolments(world)) {
    const { friend, code, plan } = enrolment;
    // The friend gets one payout for each step, so their number tells how many due steps to skip:
    // after one level, slice(1) leaves the second and third. This relies on due rewards keeping
    // their order.
    const paidSteps = payoutsFor(world, 'friend', (each) => each === enrolment).length;
    for (const { step, reward, time } of dueRewardsOf(world, enrolment).slice(paidSteps)) {
      const lot = `${friend.accountId} ${step}`;
      pay(world, { enrolment, to: 'friend', time, reward: drawReward(reward, lot) });

      // Read anew for each step, since pay has just added to the list. Friends are counted, not
      // payouts: one who reaches three levels takes one place, and goes on earning for the
      // referrer when the plan is full.
      const rewarded = payoutsFor(world, 'referrer', (each) => each.code === code);
      const friends = new Set(rewarded.map((payout) => payout.enrolment));
      if (friends.has(enrolment) || friends.size < findTerms(world, plan).maximumFriends) {
        pay(world, {
          enrolment,
          to: 'referrer',
          time,
          reward: drawReward(reward, `${lot} referrer`),
        });
      }
    }
  }
}
