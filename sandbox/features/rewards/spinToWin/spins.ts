/*
 * Keeps every customer's spins, draws new ones and pays their prizes. The list begins with the
 * past spins of some demo customers, and `keepSpin` adds to it. `settleSpins` walks the whole list
 * and pays what hasn't been handled, so past and new prizes take the same path, each dated with
 * its own spin.
 */
import type { SpinRecord } from '@frontend/zweb-internal-handlers';
import { type World, worldState } from '../../../core/world';
import { type Customer, customersState } from '../../../seeds/customers';
import { hashOf } from '../../../seeds/seedEvents';
import { DAY_MS, type Trader } from '../../trade/payment';
import { payReward } from '../payReward';
import { isIn } from '../situations';

/** In which prizes are told, whatever pays them. */
export const BASE_ASSET = 'USD';

/**
 * `isPaid` means that the spin was handled, so it becomes true for one without a prize too.
 */
interface Spin {
  accountId: string;
  time: number;
  record: SpinRecord;
  isPaid: boolean;
}

const LOST: SpinRecord = { spin_result: 'loser' };

/**
 * The amount is in dollars even when the prize is paid in a coin: `won('5', 'ETH')` is five
 * dollars' worth of ETH.
 */
const won = (amount: string, asset: string): SpinRecord => ({
  spin_result: 'winner',
  prize: { denominated_reward: { amount }, payed_reward: { asset } },
});

/** Each is as likely as the others. ADA is a guest on the wheel. */
const OUTCOMES: readonly SpinRecord[] = [
  LOST,
  won('0.5', 'DOGE'),
  won('1', 'BTC'),
  won('1', 'USDG'),
  won('1.5', 'SOL'),
  won('2', 'ETH'),
  LOST,
  won('0.75', 'ADA'),
  won('5', 'BTC'),
  won('10', 'ETH'),
];

const JACKPOT = won('2500', 'BTC');

/** What demo customers have spun so far, by how many days ago. Only the collector had luck. */
const PAST_SPINS: Readonly<Record<string, Readonly<Record<number, SpinRecord>>>> = {
  demo: { 4: LOST, 3: LOST, 1: LOST },
  collector: {
    8: won('1', 'SOL'),
    7: LOST,
    5: won('2.5', 'BTC'),
    4: won('0.5', 'DOGE'),
    2: LOST,
    1: won('5', 'ETH'),
    0: won('1.5', 'USDG'),
  },
};

/**
 * Times count back from the world's start, so a spin from 0 days ago falls on the starting day and
 * uses it up.
 */
const spinsState = worldState((world) =>
  customersState(world).flatMap(({ username, accountId }) =>
    Object.entries(PAST_SPINS[username] ?? {}).map(
      ([daysAgo, record]): Spin => ({
        accountId,
        time: world.startedAt - Number(daysAgo) * DAY_MS,
        record,
        isPaid: false,
      }),
    ),
  ),
);

/** The oldest first. */
export const spinsOf = ({ world, customer }: Trader): readonly Spin[] =>
  spinsState(world)
    .filter(({ accountId }) => accountId === customer.accountId)
    .toSorted((one, other) => one.time - other.time);

/** Days change at midnight, in universal time. */
export const dayOf = (time: number): number => Math.floor(time / DAY_MS);

/**
 * Nothing is random: the lot depends on the account and on how many spins it has, so the same
 * history gives the same result. Eight hexadecimal digits are read as a number and reduced to a
 * place in the list: `0000001f` is 31, and 31 % 10 = 1 picks the half dollar in DOGE. The spin has
 * to be kept before the next draw, or the count and thus the result would repeat.
 */
export function draw(trader: Trader): SpinRecord {
  if (isIn(trader, 'spinJackpot')) return JACKPOT;
  if (isIn(trader, 'spinWithoutLuck')) return LOST;
  const lot = hashOf(`${trader.customer.accountId} ${spinsOf(trader).length}`).slice(0, 8);
  return OUTCOMES[Number.parseInt(lot, 16) % OUTCOMES.length] ?? LOST;
}

function pay(world: World, customer: Customer, { record: { prize }, time }: Spin) {
  if (!prize) return;
  const { amount } = prize.denominated_reward;
  // The prize is described as a transfer from dollars into the paying asset, so the amount stays
  // in dollars here.
  const transfer = { from: BASE_ASSET, to: prize.payed_reward.asset, amount };
  const reward = { denominated_asset_transfer: transfer };
  payReward(world, customer, { reward, time, rewardType: 'incentives' });
}

export function settleSpins(world: World): void {
  for (const spin of spinsState(world)) {
    const customer = customersState(world).find(({ accountId }) => accountId === spin.accountId);
    if (spin.isPaid || !customer) continue;
    // Set before paying, so a spin that was handled is skipped by each later run.
    spin.isPaid = true;
    pay(world, customer, spin);
  }
}

export function keepSpin({ world, customer }: Trader, record: SpinRecord): void {
  const { accountId } = customer;
  spinsState(world).push({ accountId, time: world.now(), record, isPaid: false });
  // Pays the prize in the same call that stores the spin, without waiting for the clock to move.
  settleSpins(world);
}
