import { roundCredit } from '@frontend/trading-utils/moneyRounding';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { addNotification } from '../notifications/store';
import { addEntry, entriesOf } from '../portfolio/ledger';
import { readDetail } from '../portfolio/valuation';
import type { Resident } from '../verification/defineFlow';
import { daysLentBy, lendingStatusOf } from './enrolment';

const DAY_MS = 86_400_000;
const PERIOD_DAYS = 30;
const FIRST_PAYOUT_DAYS = 9;
const DAILY_RATE = '0.00004';

const payoutsState = worldState((world) => ({
  dueAt: world.startedAt + FIRST_PAYOUT_DAYS * DAY_MS,
  /** What those who have stopped lending had earned since the last payout, by account. */
  owed: new Map<string, Decimal>(),
}));

export const nextPayoutAt = (world: World): number => payoutsState(world).dueAt;

/** Of each share on loan, for the last days at most. Only whole shares can be lent. */
export function rewardsOf(resident: Resident, days: number): [symbol: string, reward: Decimal][] {
  const rate = Decimal.mul(DAILY_RATE, Math.min(days, daysLentBy(resident)));
  return readDetail(resident.world, resident.customer, requireAsset('USD'))
    .filter((held) => held.class === 'equity' && Number(held.cash_balance) >= 1)
    .map(({ asset, cash_value }) => [asset, rate.mul(cash_value)]);
}

export const totalPaidTo = ({ world, customer }: Resident): Decimal =>
  Decimal.sum(
    0,
    ...entriesOf(world, customer).flatMap(({ type, receive }) =>
      type === 'fpsl_reward' && receive ? [receive.amount] : [],
    ),
  );

function earnedBy(resident: Resident, days: number): Decimal {
  if (lendingStatusOf(resident) !== 'enabled') return new Decimal(0);
  return Decimal.sum(0, ...rewardsOf(resident, days).map(([, reward]) => reward));
}

const daysSincePayout = (world: World) =>
  PERIOD_DAYS - Math.ceil((nextPayoutAt(world) - world.now()) / DAY_MS);

/** Before somebody stops lending: what they have earned is still paid on the next payday. */
export function keepEarned(resident: Resident): void {
  const { world, customer } = resident;
  payoutsState(world).owed.set(customer.accountId, unpaidTo(resident));
}

/** Since the last payout, with what they had earned before they stopped. */
export const unpaidTo = (resident: Resident, days = daysSincePayout(resident.world)): Decimal =>
  earnedBy(resident, days).add(
    payoutsState(resident.world).owed.get(resident.customer.accountId) ?? 0,
  );

function pay(world: World, customer: Customer): void {
  const { owed } = payoutsState(world);
  const amount = roundCredit(unpaidTo({ world, customer }, PERIOD_DAYS), 2);
  owed.delete(customer.accountId);
  if (amount.isZero()) return;
  const receive = { asset: requireAsset('USD'), amount };
  addEntry(world, customer, { type: 'fpsl_reward', status: 'successful', receive });
  addNotification(world, customer.email, {
    scope: 'rewards',
    title: 'Your stocks have earned',
    body: `You got ${amount.toFixed(2)} USD for lending them.`,
    data: { deeplink: 'vorlan://stock-lending' },
  });
}

export function payDueLendingRewards(world: World): void {
  const payouts = payoutsState(world);
  while (payouts.dueAt <= world.now()) {
    payouts.dueAt += PERIOD_DAYS * DAY_MS;
    for (const customer of customersState(world)) pay(world, customer);
  }
}
