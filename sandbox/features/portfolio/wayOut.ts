import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { type Asset, isHeldElsewhere } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { worthBeyondHolds } from '../funding/holds';
import { checkSecurity, freeOfLoans } from '../loans/margins';
import { dollarPrice } from '../market/prices';
import { freeBundleOf } from './bundled';
import { type Entry, type EntryType, filingOf, spendsBalance, spentLegsOf } from './entries';
import { addEntry, type NewEntry } from './ledger';
import { availableBalance } from './positions';

interface Owner {
  world: World;
  customer: Customer;
}

type Draft = Omit<NewEntry, 'status'>;

/** A token that is sold comes out of the customer's own wallet. */
const legsOf = (draft: Draft) => spentLegsOf(draft).filter(({ asset }) => !isHeldElsewhere(asset));

function checkBundle({ world, customer }: Owner, { core, swept = [] }: Draft): void {
  const symbol = core?.bundle?.id ?? '';
  const held = freeBundleOf(world, customer, symbol);
  // It may have been sold or taken apart since its price was asked for.
  const isThere = swept.every(({ asset, amount }) =>
    held.some((leg) => leg.asset === asset && leg.amount.gte(amount)),
  );
  if (!isThere) throw new Refusal('Insufficient funds', { field: symbol });
}

/**
 * Refuses what a customer may not spend: more than is free, money on hold that would leave for
 * good, and what secures a loan. What is spent together is judged together.
 */
export function checkWayOut(owner: Owner, drafts: readonly Draft[]): void {
  const { world, customer } = owner;
  const spending = drafts.filter(spendsBalance);
  const due = new Map<Asset, Decimal>();
  for (const draft of spending) {
    if (draft.core?.bundle && draft.swept) checkBundle(owner, draft);
    else
      for (const { asset, amount } of legsOf(draft))
        due.set(asset, amount.plus(due.get(asset) ?? 0));
  }
  for (const [asset, amount] of due) {
    if (amount.gt(availableBalance(world, customer, asset)))
      throw new Refusal('Insufficient funds', { field: asset.asset });
  }
  const leaving = spending
    .filter((draft) => filingOf(draft).crosses)
    .flatMap(legsOf)
    .map(({ asset, amount }) => amount.mul(dollarPrice(world, asset)));
  if (leaving.length > 0 && Decimal.sum(...leaving).gt(worthBeyondHolds(owner)))
    throw new Refusal('Insufficient funds');
  checkSecurity(owner, spending);
}

/** The most that may leave a balance by an entry of that type. */
export function mostToSpend(owner: Owner, asset: Asset, type: EntryType): Decimal {
  const { world, customer } = owner;
  const onHold = filingOf({ type }).crosses
    ? worthBeyondHolds(owner).div(dollarPrice(world, asset))
    : Infinity;
  const available = availableBalance(world, customer, asset);
  return Decimal.max(0, Decimal.min(available, onHold, freeOfLoans(owner, asset)));
}

/**
 * The one way by which a customer lets money leave a balance, or promises it away: all of the
 * entries, or none. `addEntry` is for what the backend books by itself.
 */
export function spend<const Entries extends readonly NewEntry[]>(
  { world, customer }: Owner,
  ...entries: Entries
) {
  checkWayOut({ world, customer }, entries);
  return entries.map((entry) => addEntry(world, customer, entry)) as {
    [Index in keyof Entries]: Entry;
  };
}
