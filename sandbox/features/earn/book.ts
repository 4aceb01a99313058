import type { EarnAllocation, EarnBucket } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { rateOf } from '../market/prices';
import { type Entry, movesWithinBalance } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { allStrategies, type Strategy } from './strategies';

export interface Saver {
  world: World;
  customer: Customer;
}

/** Until a move is accepted by the strategy, or refused. */
export const PROCESSING_MS = 2000;

export const strategyIdOf = ({ extended, spend, receive }: Entry): string =>
  extended?.strategy_id ?? `bonded-${(spend ?? receive)?.asset.asset}`;

const strategyOf = (entry: Entry) => allStrategies().find(({ id }) => id === strategyIdOf(entry));

/** What the customer has put into the strategy and taken out of it, as the ledger tells it. */
export const movesOf = ({ world, customer }: Saver, { id }: Strategy): readonly Entry[] =>
  entriesOf(world, customer).filter(
    (entry) => movesWithinBalance(entry) && entry.status !== 'failed' && strategyIdOf(entry) === id,
  );

/** When a move that is under way is over. */
export function endOfMove(entry: Entry): number {
  const { bondingPeriod = 0, term = 0, lock_type } = strategyOf(entry) ?? {};
  const leaves = (lock_type?.exit_queue_period ?? 0) + (lock_type?.unbonding_period ?? 0);
  // What a fixed term lets go of has waited already.
  const waits = entry.spend ? bondingPeriod : leaves - term;
  return entry.time + PROCESSING_MS + waits * 1000;
}

const endOfTerm = ({ time }: Entry, { term }: Strategy) => time + PROCESSING_MS + term * 1000;

/** What a fixed term still holds. */
const lockedMovesOf = (moves: readonly Entry[], strategy: Strategy, now: number) =>
  strategy.term === 0 ? [] : moves.filter((move) => move.spend && endOfTerm(move, strategy) > now);

type MovingState = Exclude<keyof EarnAllocation['amount_allocated'], 'total'>;

function stateOf({ time, spend }: Entry, strategy: Strategy, now: number): MovingState {
  const isAccepted = now >= time + PROCESSING_MS;
  if (spend) return isAccepted ? 'bonding' : 'pending';
  if (!isAccepted) return 'deallocating';
  const queuesUntil = time + PROCESSING_MS + (strategy.lock_type.exit_queue_period ?? 0) * 1000;
  return now < queuesUntil ? 'exit_queue' : 'unbonding';
}

const sumOf = (amounts: Decimal[]) => Decimal.sum(0, ...amounts);

const amountOf = ({ spend, receive }: Entry) => (spend ?? receive)?.amount ?? new Decimal(0);

/** All that the strategy holds: what is still coming in is in it, and so is what is going out. */
export const heldIn = (moves: readonly Entry[]): Decimal =>
  moves.reduce((held, move) => {
    if (move.spend) return held.plus(amountOf(move));
    return move.status === 'successful' ? held.minus(amountOf(move)) : held;
  }, new Decimal(0));

/** What of it can be taken out now. */
export function releasableOf(saver: Saver, strategy: Strategy): Decimal {
  const moves = movesOf(saver, strategy);
  const locked = lockedMovesOf(moves, strategy, saver.world.now());
  const moving = moves.filter((move) => move.status === 'in_progress' && !locked.includes(move));
  return Decimal.max(0, heldIn(moves).minus(sumOf([...moving, ...locked].map(amountOf))));
}

export const createBucket =
  (world: World, asset: Asset, converted: Asset) =>
  (amount: Decimal): EarnBucket => ({
    native: amount.toFixed(),
    converted: amount
      .mul(rateOf(world, asset, converted))
      .toDecimalPlaces(converted.decimals)
      .toFixed(),
  });

/** The amounts by their state, each with the moves that it is made of. */
export function bucketsOf(
  moves: readonly Entry[],
  strategy: Strategy,
  now: number,
  toBucket: (amount: Decimal) => EarnBucket,
): EarnAllocation['amount_allocated'] {
  const describe = (move: Entry, end: number) => ({
    ...toBucket(amountOf(move)),
    created_at: new Date(move.time).toISOString(),
    expires: new Date(end).toISOString(),
  });
  const locked = lockedMovesOf(moves, strategy, now);
  const buckets: EarnAllocation['amount_allocated'] = {
    total: {
      ...toBucket(heldIn(moves)),
      ...(locked.length > 0 && {
        allocations: locked.map((move) => describe(move, endOfTerm(move, strategy))),
      }),
    },
  };
  const moving = moves.filter(({ status }) => status === 'in_progress');
  for (const state of new Set(moving.map((move) => stateOf(move, strategy, now)))) {
    const inState = moving.filter((move) => stateOf(move, strategy, now) === state);
    buckets[state] = {
      ...toBucket(sumOf(inState.map(amountOf))),
      allocations: inState.map((move) => describe(move, endOfMove(move))),
    };
  }
  return buckets;
}
