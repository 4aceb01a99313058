/*
 * Pays out airdrop campaigns once their drop date has come. For each customer it adds up the
 * dollar value of trades in the campaign's asset, checks the tasks against that volume and the
 * membership, and books a reward with a notification. The set of paid campaigns is kept per world,
 * so running the job again pays nothing twice.
 */
import type { AirdropRecord } from '@frontend/explore-content';
import { Decimal } from 'decimal.js';
import { airdrops } from '../../content/seeds/airdrops';
import { type World, worldState } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';
import { rateOf, requireAsset } from '../market/prices';
import { isMember } from '../membership/memberships';
import { addNotification } from '../notifications/store';
import { addEntry, entriesOf } from '../portfolio/ledger';

/** What campaigns count in, for everybody. */
const CURRENCY = 'USD';

/** Of what was traded in time. */
const SHARE = '0.02';

/**
 * Matches exactly "conversion", or any type that contains "simple_order".
 */
const TRADES = /^conversion$|simple_order/;

const paidState = worldState(() => new Set<string>());

function volumeOf(world: World, customer: Customer, campaign: AirdropRecord): Decimal {
  // The first task with a start date sets the start for the whole campaign. Trades at the very
  // start or deadline still count.
  const start = Date.parse(
    campaign.tasks.find((task) => task.trade_start_date)?.trade_start_date ?? '',
  );
  const end = Date.parse(campaign.deadline);
  return entriesOf(world, customer)
    .filter(({ status, type }) => status === 'successful' && TRADES.test(type))
    .filter(({ time }) => time >= start && time <= end)
    .flatMap(({ time, spend, receive }) => {
      // A trade counts once, by its received or its spent side, whichever is in the campaign's
      // asset. It is valued at the rate of its own time, and abs lets sales add to the volume as
      // purchases do.
      const leg = [receive, spend].find((one) => one?.asset.asset === campaign.task_asset);
      return leg
        ? [leg.amount.abs().mul(rateOf(world, leg.asset, requireAsset(CURRENCY), time))]
        : [];
    })
    .reduce((sum, value) => sum.plus(value), new Decimal(0));
}

const hasDone = ({ tasks }: AirdropRecord, done: { volume: Decimal; isMember: boolean }): boolean =>
  tasks.every((task) => {
    if (task.task_type === 'subscription_required') return done.isMember;
    // A "max" task is a cap and not a threshold, so it always counts as done.
    return task.trade_task_type === 'max' || done.volume.gte(task.trade_amount ?? 0);
  });

/** On the drop date, everyone who has done a campaign's tasks gets their coins. */
export function payDrops(world: World): void {
  const paid = paidState(world);
  for (const campaign of airdrops) {
    if (campaign.draft || paid.has(campaign._id)) continue;
    if (world.now() < Date.parse(campaign.drop_date)) continue;
    // Marked before the customers are gone through, so a failure halfway can't make a later run
    // pay the first ones again.
    paid.add(campaign._id);
    for (const customer of customersState(world)) {
      const volume = volumeOf(world, customer, campaign);
      if (
        volume.isZero() ||
        !hasDone(campaign, { volume, isMember: isMember({ world, customer }) })
      )
        continue;

      const asset = requireAsset(campaign.airdrop_asset);
      // With a cap of 1,000, a volume of 1,500 counts as 1,000 and is worth 20 dollars.
      const value = Decimal.min(volume, mostCounted(campaign)).mul(SHARE);
      const amount = value
        .div(rateOf(world, asset, requireAsset(CURRENCY)))
        .toDecimalPlaces(asset.displayDecimals, Decimal.ROUND_DOWN);
      addEntry(world, customer, {
        type: 'reward',
        rewardType: 'airdrop',
        status: 'successful',
        receive: { asset, amount },
      });
      addNotification(world, customer.email, {
        scope: 'rewards',
        title: `${campaign.name}: your coins are here`,
        body: `You got ${amount.toFixed()} ${asset.asset}.`,
        data: { deeplink: `vorlan://asset/${asset.asset}` },
      });
    }
  }
}

/**
 * Without a cap, infinity makes Decimal.min return the volume itself.
 */
const mostCounted = ({ tasks }: AirdropRecord) =>
  tasks.find((task) => task.trade_task_type === 'max')?.trade_amount ?? Number.POSITIVE_INFINITY;
