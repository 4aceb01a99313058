import type { IncentiveReward } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../core/world';
import { hashOf } from '../../seeds/seedEvents';
import { rateOf, requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import { type Enrolment, enrolments } from './enrolments';
import { findTerms } from './plans';
import { dueRewardsOf } from './progress';

type Transfer = Exclude<IncentiveReward, string>;

export interface Payout {
  enrolment: Enrolment;
  to: 'friend' | 'referrer';
  time: number;
  /** What was drawn, where the plan draws. */
  reward: Transfer;
}

const payoutsState = worldState(() => [] as Payout[]);

/** The same friend always draws the same. */
function draw(reward: Transfer, lot: string): Transfer {
  const outcomes = reward.dynamic_payout?.distributions;
  if (!outcomes) return reward;
  const place = Number.parseInt(hashOf(lot).slice(0, 8), 16) % 100;
  let reached = 0;
  const won = outcomes.find(({ probability_percentage }) => {
    reached += Number(probability_percentage);
    return place < reached;
  });
  const value = won?.value ?? outcomes[0]?.value;
  if (!value) throw new Error('There is nothing to draw');
  return { dynamic_payout: { distributions: [{ probability_percentage: '100', value }] } };
}

function toLeg(world: World, reward: Transfer, time: number) {
  if (reward.asset_transfer) {
    const { asset, amount } = reward.asset_transfer;
    return { asset: requireAsset(asset), amount: new Decimal(amount) };
  }
  const transfer =
    reward.denominated_asset_transfer ?? reward.dynamic_payout?.distributions[0]?.value;
  if (!transfer) throw new Error('This reward pays nothing');
  const asset = requireAsset(transfer.to);
  const amount = rateOf(world, requireAsset(transfer.from), asset, time).mul(transfer.amount);
  return { asset, amount: amount.toDecimalPlaces(asset.decimals, Decimal.ROUND_DOWN) };
}

function pay(world: World, payout: Payout): void {
  const { enrolment, to, time, reward } = payout;
  const customer = enrolment[to];
  if (!customer) return;
  payoutsState(world).push(payout);
  addEntry(world, customer, {
    type: 'reward',
    rewardType: 'referrals',
    status: 'successful',
    time,
    receive: toLeg(world, reward, time),
  });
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
    const paidSteps = payoutsFor(world, 'friend', (each) => each === enrolment).length;
    for (const { step, reward, time } of dueRewardsOf(world, enrolment).slice(paidSteps)) {
      const lot = `${friend.accountId} ${step}`;
      pay(world, { enrolment, to: 'friend', time, reward: draw(reward, lot) });

      const rewarded = payoutsFor(world, 'referrer', (each) => each.code === code);
      const friends = new Set(rewarded.map((payout) => payout.enrolment));
      if (friends.has(enrolment) || friends.size < findTerms(world, plan).maximumFriends) {
        pay(world, { enrolment, to: 'referrer', time, reward: draw(reward, `${lot} referrer`) });
      }
    }
  }
}
