/*
 * Moves a customer's money into and out of earn strategies. A request is checked first, then
 * written to the portfolio ledger as an entry in progress and recorded as pending; a moment later
 * a callback decides between success and failure. Entry and status are separate records: the entry
 * carries the amount, while the status reports on the latest request and blocks a second one of
 * its kind. With a quote, the entry isn't written until the conversion has completed. settleMoves
 * closes entries whose time has come, both as a job and after each operation.
 */
import type {
  AllocateStrategyPayload,
  DeallocateStrategyPayload,
  EarnOperationStatus,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { later } from '../../core/clock';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { customersState } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { type Entry, type EntryType, movesWithinBalance } from '../portfolio/entries';
import { endEntry, entriesOf } from '../portfolio/ledger';
import { availableBalance } from '../portfolio/positions';
import { spend } from '../portfolio/wayOut';
import { checkDrafts } from '../trade/execution';
import { readAmount } from '../trade/orders';
import { checkFunds, findQuote, isLive, placeOrder, type Quote } from '../trade/quotes';
import { mayTrade } from '../verification/standing';
import { endOfMove, heldIn, movesOf, PROCESSING_MS, releasableOf, type Saver } from './book';
import { isIn } from './situations';
import { type Strategy, strategiesFor, takesMoney } from './strategies';

type Operation = 'allocate' | 'deallocate';

/** The latest of each kind, by customer and strategy. */
const operationsState = worldState(() => ({
  count: 0,
  latest: new Map<string, EarnOperationStatus>(),
}));

/**
 * Each direction has a key of its own, so a pending allocation doesn't block a withdrawal from the
 * same strategy. A newer operation replaces the older one under its key.
 */
const keyOf = ({ customer }: Saver, strategyId: string, operation: Operation) =>
  `${customer.accountId} ${strategyId} ${operation}`;

/**
 * Where nothing was ever recorded, this reads as a success without an id, so callers need no case
 * for a missing record.
 */
export const statusOf = (
  saver: Saver,
  strategyId: string,
  operation: Operation,
): EarnOperationStatus =>
  operationsState(saver.world).latest.get(keyOf(saver, strategyId, operation)) ?? {
    status: 'success',
  };

const isUnderWay = (saver: Saver, { id }: Strategy, operation: Operation) =>
  statusOf(saver, id, operation).status === 'pending';

/** By vault, what is being done to it. */
export const pendingVaultOperations = (saver: Saver) =>
  Object.fromEntries(
    strategiesFor(saver.customer)
      .filter(({ lock_type }) => lock_type.type === 'hybrid')
      .flatMap((vault) =>
        (['allocate', 'deallocate'] as const)
          .filter((operation) => isUnderWay(saver, vault, operation))
          .map((operation) => [vault.id, { operation, status: 'pending' }]),
      ),
  );

/** Accepts the operation; `complete` tells a moment later whether it has come off. */
function begin(
  saver: Saver,
  strategy: Strategy,
  operation: Operation,
  complete: () => boolean,
): EarnOperationStatus {
  const { world } = saver;
  const state = operationsState(world);
  // The count is shared by all customers of a world, which keeps the ids apart: the first is
  // E00001, and past 99999 they just grow longer.
  state.count += 1;
  const id = `E${String(state.count).padStart(5, '0')}`;
  const key = keyOf(saver, strategy.id, operation);
  // Recorded before this returns, because isUnderWay reads it to refuse a second request of the
  // same kind.
  state.latest.set(key, { id, status: 'pending' });
  later(world, PROCESSING_MS, () => {
    // The order matters: a failing callback ends its entry as failed, and settleMoves then passes
    // over it as no longer in progress. The other way round, an entry that had reached its end
    // would be closed as successful first.
    state.latest.set(key, { id, status: complete() ? 'success' : 'failure' });
    settleMoves(world);
  });
  return { id, status: 'pending' };
}

/** Those that were overdue when the backend started are seeds, there to be looked at. */
export function settleMoves(world: World): void {
  for (const customer of customersState(world)) {
    for (const entry of entriesOf(world, customer)) {
      if (entry.status !== 'in_progress' || !movesWithinBalance(entry)) continue;
      const end = endOfMove(entry);
      // An end exactly at the start of the backend counts as overdue and is left alone, while one
      // exactly at the present moment is settled.
      if (end > world.startedAt && end <= world.now()) {
        endEntry(world, customer, entry.id, { status: 'successful' });
      }
    }
  }
}

const typeOf = ({ lock_type }: Strategy, operation: Operation): EntryType => {
  if (lock_type.type === 'hybrid') {
    return operation === 'allocate' ? 'hybrid_earn_deposit' : 'hybrid_earn_withdrawal';
  }
  return operation === 'allocate' ? 'earn_allocation' : 'earn_deallocation';
};

const VAULT_NAMES: Record<string, string> = {
  balanced: 'Balanced vault',
  high_yield: 'High yield vault',
  frontier_high_yield: 'Frontier vault',
};

function addMove(saver: Saver, strategy: Strategy, operation: Operation, amount: Decimal): Entry {
  const leg = { asset: requireAsset(strategy.asset), amount };
  // Read before spend writes the new entry, so the vault balance below is the holding after this
  // move: with 100 held, putting in 25 writes 125 and taking out 25 writes 75.
  const held = heldIn(movesOf(saver, strategy));
  const { vault_type } = strategy.lock_type;
  // Just one leg is filled, and the ledger list tells allocations from deallocations by it.
  // Strategies without a vault type get no core part.
  const [entry] = spend(saver, {
    type: typeOf(strategy, operation),
    status: 'in_progress',
    ...(operation === 'allocate' ? { spend: leg } : { receive: leg }),
    extended: { strategy_id: strategy.id },
    ...(vault_type && {
      core: {
        vault_name: VAULT_NAMES[vault_type],
        vault_balance: {
          asset: strategy.asset,
          class: 'currency',
          amount: (operation === 'allocate' ? held.plus(amount) : held.minus(amount)).toFixed(),
        },
      },
    }),
  });
  return entry;
}

const failMove = ({ world, customer }: Saver, { id }: Entry) =>
  endEntry(world, customer, id, { status: 'failed' });

/**
 * Strategies barred in the customer's country are absent from strategiesFor, so they give the same
 * 404 as an unknown id. Taking money out depends on can_deallocate alone, which is why the closing
 * situations don't hold back withdrawals.
 */
function findStrategy(saver: Saver, id: unknown, operation: Operation): Strategy {
  const strategy = strategiesFor(saver.customer).find((each) => each.id === id);
  if (!strategy) throw new Refusal('Unknown strategy', { status: 404 });
  const isOpen = operation === 'allocate' ? takesMoney(saver, strategy) : strategy.can_deallocate;
  if (!isOpen) throw new Refusal('Strategy closed');
  return strategy;
}

function checkStanding(saver: Saver, strategy: Strategy, operation: Operation): void {
  // Asked for allocations only: a customer who may not trade can still take money out.
  if (operation === 'allocate' && !mayTrade(saver))
    throw new Refusal('Permission denied', { status: 403 });
  if (isIn(saver, 'earnBusy')) throw new Refusal('Busy');
  if (isUnderWay(saver, strategy, operation)) throw new Refusal('Allocation in progress');
}

/**
 * The minimum applies to this one amount, the cap to the holding together with it. For bonded-BTC,
 * with a cap of 2 and 1.5 held, 0.5 just fits and 0.6 is refused. The refusal carries the limit
 * itself in its field.
 */
function checkRoom(saver: Saver, strategy: Strategy, amount: Decimal): void {
  if (amount.lt(strategy.user_min)) throw new Refusal('Below min', { field: strategy.user_min });
  if (isIn(saver, 'earnFull')) throw new Refusal('Total cap overflow');
  const held = heldIn(movesOf(saver, strategy));
  if (strategy.user_cap && held.plus(amount).gt(strategy.user_cap)) {
    throw new Refusal('User cap overflow', { field: strategy.user_cap });
  }
}

/** What is staked a second time is what the first strategy holds already. */
const sourceOf = (saver: Saver, { asset, tags }: Strategy) =>
  tags?.includes('restaking')
    ? strategiesFor(saver.customer).find(
        (each) => each.asset === asset && each.tags?.includes('transfer_source'),
      )
    : undefined;

/** At once, since nothing leaves the chain. */
function release(saver: Saver, source: Strategy, amount: Decimal): void {
  // addMove writes an entry in progress, so it is ended right here; the allocation that follows
  // can then spend the amount.
  const { id } = addMove(saver, source, 'deallocate', amount);
  endEntry(saver.world, saver.customer, id, { status: 'successful' });
}

function checkConversion(saver: Saver, id: string, asset: Asset): Quote {
  const quote = findQuote(saver, id);
  if (!isLive(quote)) throw new Refusal('Quote expired');
  // Assets are compared by reference, so the caller has to pass the object that requireAsset
  // gives. A single draft that brings something else refuses the whole quote.
  if (quote.drafts.some(({ receive }) => receive?.asset !== asset)) {
    throw new Refusal('Invalid quote', { field: asset.asset });
  }
  checkDrafts(saver, quote.drafts);
  checkFunds(quote, { method: 'balance' });
  return quote;
}

/** Converts first. Should that fail, nothing is allocated; should the rest fail, the asset stays. */
function convertAndAllocate(
  saver: Saver,
  strategy: Strategy,
  amount: Decimal,
  quoteId: string,
): EarnOperationStatus {
  const asset = requireAsset(strategy.asset);
  const quote = checkConversion(saver, quoteId, asset);
  const brings = quote.drafts.map(({ receive }) => receive?.amount ?? 0);
  // The part that the conversion doesn't bring must be there already: for 100 with drafts bringing
  // 60 and 15, that is 25. It is tested before the order is placed, so a shortfall converts
  // nothing.
  const own = amount.minus(Decimal.sum(0, ...brings));
  const isThere = (part: Decimal) => part.lte(availableBalance(saver.world, saver.customer, asset));
  if (!isThere(own)) throw new Refusal('Insufficient funds', { field: asset.asset });
  placeOrder(quote);
  // No entry exists yet, so a failure has no move to end. The quote's status is read when the
  // callback runs, to see what has become of the order by then.
  return begin(saver, strategy, 'allocate', () => {
    const isConverted = quote.status.status === 'OrderComplete';
    // The customer may have sold some of it meanwhile.
    if (!isConverted || !isThere(amount) || isIn(saver, 'earnMovesFail')) return false;
    addMove(saver, strategy, 'allocate', amount);
    return true;
  });
}

export function allocate(
  saver: Saver,
  strategyId: unknown,
  body: AllocateStrategyPayload,
): EarnOperationStatus {
  const { amount: text, quote_id } = asRecord(body);
  const strategy = findStrategy(saver, strategyId, 'allocate');
  checkStanding(saver, strategy, 'allocate');
  const asset = requireAsset(strategy.asset);
  const amount = readAmount(text, asset.decimals);
  checkRoom(saver, strategy, amount);
  // From here the callback writes the move, and the steps below are skipped.
  if (quote_id) return convertAndAllocate(saver, strategy, amount, String(quote_id));

  const source = sourceOf(saver, strategy);
  // Restaking draws on the first strategy: for restaked-ETH the source is bonded-ETH. The release
  // has to come before addMove, which spends the amount that it frees.
  if (source) {
    if (amount.gt(releasableOf(saver, source)))
      throw new Refusal('Insufficient funds', { field: asset.asset });
    release(saver, source, amount);
  }
  // Written at once, unlike after a conversion, so the callback has to end it as failed when the
  // move doesn't come off.
  const move = addMove(saver, strategy, 'allocate', amount);
  return begin(saver, strategy, 'allocate', () => {
    const fails = isIn(saver, 'earnMovesFail');
    if (fails) failMove(saver, move);
    return !fails;
  });
}

export function deallocate(
  saver: Saver,
  strategyId: unknown,
  body: DeallocateStrategyPayload,
): EarnOperationStatus {
  const { amount: text, transfer_target_strategy_id: targetId } = asRecord(body);
  const strategy = findStrategy(saver, strategyId, 'deallocate');
  checkStanding(saver, strategy, 'deallocate');
  const amount = readAmount(text, requireAsset(strategy.asset).decimals);
  const releasable = releasableOf(saver, strategy);
  if (amount.gt(releasable)) throw new Refusal('Above max', { field: releasable.toFixed() });
  // With a minimum of 0.01 and 1.005 releasable, taking 0.9 or the whole 1.005 passes, while
  // taking 1 would leave 0.005 and is refused.
  const rest = releasable.minus(amount);
  // All or enough: a rest below the minimum could never be taken out again by itself.
  if (rest.gt(0) && rest.lt(strategy.user_min)) {
    throw new Refusal('Minimum allocation', { field: strategy.user_min });
  }
  // A transfer needs a target that is open, holds the same asset and has room. All of this is
  // tested before the release, so a refusal leaves both strategies as they were.
  if (targetId !== undefined) {
    const target = findStrategy(saver, targetId, 'allocate');
    if (target.asset !== strategy.asset) throw new Refusal('Invalid arguments');
    checkRoom(saver, target, amount);
    release(saver, strategy, amount);
    addMove(saver, target, 'allocate', amount);
    // The transfer is tracked under the strategy that is left, as a deallocation.
    return begin(saver, strategy, 'deallocate', () => true);
  }
  const move = addMove(saver, strategy, 'deallocate', amount);
  return begin(saver, strategy, 'deallocate', () => {
    const fails = isIn(saver, 'earnMovesFail');
    if (fails) failMove(saver, move);
    return !fails;
  });
}
