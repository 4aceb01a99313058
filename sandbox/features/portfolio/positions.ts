import { Decimal } from 'decimal.js';
import { untilBalancesChange } from '../../core/announcements';
import type { World } from '../../core/world';
import { type Asset, isHeldElsewhere, keyOf } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { rateOf, requireAsset } from '../market/prices';
import { bundledAmountOf } from './bundled';
import {
  type Entry,
  movesWithinBalance,
  receivedLegsOf,
  spendsBalance,
  spentLegsOf,
} from './entries';
import { entriesOf, entriesUnderWay } from './ledger';

export interface Position {
  asset: Asset;
  balance: Decimal;
  /** Part of the balance that earns rewards and can't be traded. */
  locked: Decimal;
  /** What the balance cost in the quote, at the rates of the days on which it came. */
  cost: Decimal;
}

/** By `keyOf`. */
export type Positions = Map<string, Position>;

function positionOf(positions: Positions, asset: Asset): Position {
  const none = { asset, balance: new Decimal(0), locked: new Decimal(0), cost: new Decimal(0) };
  const position = positions.get(keyOf(asset)) ?? none;
  positions.set(keyOf(asset), position);
  return position;
}

/** What is put in to earn is locked at once, and free again only when it is back. */
function applyMove(positions: Positions, { status, spend, receive }: Entry): void {
  const leg = spend ?? receive;
  const isInEffect = status === 'successful' || (status === 'in_progress' && spend);
  if (!leg || !isInEffect) return;
  const position = positionOf(positions, leg.asset);
  position.locked = position.locked.plus(spend ? leg.amount : leg.amount.neg());
}

/** Adds what an entry did to the positions; one that is under way or has failed did nothing yet. */
export function applyEntry(
  world: World,
  positions: Positions,
  entry: Entry,
  quote = requireAsset('USD'),
): void {
  const { status, time, spend, receive } = entry;
  if (movesWithinBalance(entry)) applyMove(positions, entry);
  if (movesWithinBalance(entry) || status !== 'successful') return;
  if (spend && spend.asset === receive?.asset && entry.type === 'corporate_action') {
    // A split changes the number of shares, not what they cost.
    const position = positionOf(positions, spend.asset);
    position.balance = position.balance.minus(spend.amount).plus(receive.amount);
    return;
  }
  for (const { asset, amount } of spendsBalance(entry) ? spentLegsOf(entry) : []) {
    if (isHeldElsewhere(asset)) continue;
    const position = positionOf(positions, asset);
    const left = position.balance.minus(amount);
    position.cost = position.cost.mul(left).div(position.balance);
    position.balance = left;
  }
  for (const received of receivedLegsOf(entry)) {
    if (isHeldElsewhere(received.asset)) continue;
    const position = positionOf(positions, received.asset);
    const paid = (receive && spend && !isHeldElsewhere(spend.asset) && spend) || received;
    position.balance = position.balance.plus(received.amount);
    position.cost = position.cost.plus(paid.amount.mul(rateOf(world, paid.asset, quote, time)));
  }
}

const readIn = (quote: Asset) =>
  untilBalancesChange((world, customer: Customer): readonly Readonly<Position>[] => {
    const positions: Positions = new Map();
    for (const entry of entriesOf(world, customer)) applyEntry(world, positions, entry, quote);
    return [...positions.values()];
  });

const readers = new Map<Asset, ReturnType<typeof readIn>>();

export function positionsOf(world: World, customer: Customer, quote = requireAsset('USD')) {
  const read = readers.get(quote) ?? readIn(quote);
  readers.set(quote, read);
  return read(world, customer);
}

/** What the customer can spend now: neither locked, nor in a bundle, nor promised to something under way. */
export function availableOf(
  world: World,
  customer: Customer,
  { asset, balance, locked }: Position,
) {
  const promised = entriesUnderWay(world, customer)
    .filter(
      (entry) =>
        spendsBalance(entry) &&
        !movesWithinBalance(entry) &&
        // What leaves a bundle is in it until then.
        !(entry.core?.bundle && entry.swept),
    )
    .flatMap(spentLegsOf)
    .flatMap((leg) => (leg.asset === asset ? [leg.amount] : []));
  return balance.minus(Decimal.sum(locked, bundledAmountOf(world, customer, asset), ...promised));
}

export function availableBalance(world: World, customer: Customer, asset: Asset): Decimal {
  const position = positionsOf(world, customer).find((candidate) => candidate.asset === asset);
  return position ? availableOf(world, customer, position) : new Decimal(0);
}
