/*
 * Books a reward as a successful ledger entry, after converting it to an asset and an amount. A
 * reward with several outcomes goes through the draw first, which leaves a single one for the
 * payout to read. Each call adds an entry, so callers keep count of what they have paid.
 */
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { hashOf } from '../../seeds/seedEvents';
import { rateOf, requireAsset } from '../market/prices';
import { addEntry } from '../portfolio/ledger';
import type { PayableReward } from './conditions';

/** What is won, where the reward is drawn. The same lot always draws the same. */
export function drawReward(reward: PayableReward, lot: string): PayableReward {
  const outcomes = reward.dynamic_payout?.distributions;
  if (!outcomes) return reward;
  // The first eight hex digits of the hash give a place from 0 to 99. With shares of 85, 14 and 1,
  // places 0 to 84 win the first, 85 to 98 the second and 99 the third.
  const place = Number.parseInt(hashOf(lot).slice(0, 8), 16) % 100;
  let reached = 0;
  const won = outcomes.find(({ probability_percentage }) => {
    reached += Number(probability_percentage);
    return place < reached;
  });
  // If the shares add up to less than 100, a place beyond them falls back to the first outcome.
  const value = won?.value ?? outcomes[0]?.value;
  if (!value) throw new Error('There is nothing to draw');
  return { dynamic_payout: { distributions: [{ probability_percentage: '100', value }] } };
}

function toLeg(world: World, reward: PayableReward, time: number) {
  if (reward.asset_transfer) {
    const { asset, amount } = reward.asset_transfer;
    return { asset: requireAsset(asset), amount: new Decimal(amount) };
  }
  const transfer =
    reward.denominated_asset_transfer ?? reward.dynamic_payout?.distributions[0]?.value;
  if (!transfer) throw new Error('This reward pays nothing');
  const asset = requireAsset(transfer.to);
  // Converted at the rate of the payment's own time, then rounded down to the decimals of the
  // asset.
  const amount = rateOf(world, requireAsset(transfer.from), asset, time).mul(transfer.amount);
  return { asset, amount: amount.toDecimalPlaces(asset.decimals, Decimal.ROUND_DOWN) };
}

interface Payment {
  reward: PayableReward;
  time: number;
  /** As the history files it. */
  rewardType: 'referrals' | 'incentives';
}

export const payReward = (
  world: World,
  customer: Customer,
  { reward, time, rewardType }: Payment,
) =>
  addEntry(world, customer, {
    type: 'reward',
    rewardType,
    status: 'successful',
    time,
    receive: toLeg(world, reward, time),
  });
