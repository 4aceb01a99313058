import type { Decimal } from 'decimal.js';
import { dollarPrice } from '../market/prices';
import { type Entry, filingOf, type Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { methodsOf } from './catalogue';
import type { Direction, FundingMethod } from './catalogue/method';
import type { Caller } from './situations';

export const HOUR_MS = 3_600_000;

const CATEGORIES = { deposit: 'deposit', withdraw: 'withdrawal' };

/** A deposit or a withdrawal of the ledger. */
export interface Movement {
  entry: Entry;
  leg: Leg;
  method: FundingMethod | undefined;
  /** In US dollars, as it was made. */
  value: Decimal;
}

/** In the currency in which it came or went, also where the balance is in another. */
function legOf({ type, spend, receive }: Entry, direction: Direction): Leg | undefined {
  if (type === 'deposit_action' && spend)
    return { ...spend, amount: spend.amount.minus(spend.fee ?? 0) };
  if (type === 'withdrawal_action' && receive)
    return { ...receive, amount: receive.amount.plus(receive.fee ?? 0) };
  return direction === 'deposit' ? receive : spend;
}

/** The newest first. An entry that names no method went by its asset's usual one. */
export function movementsOf(caller: Caller, direction: Direction): Movement[] {
  const methods = methodsOf(caller, direction);
  return entriesOf(caller.world, caller.customer)
    .flatMap((entry) => {
      const leg = legOf(entry, direction);
      if (!leg || filingOf(entry).category !== CATEGORIES[direction]) return [];
      const method = methods.find(
        ({ asset, name }) => asset === leg.asset && name === (entry.funding?.method ?? name),
      );
      const value = leg.amount.mul(dollarPrice(caller.world, leg.asset, entry.time));
      return [{ entry, leg, method, value }];
    })
    .reverse();
}

/** What counts against a limit of so many hours: also what is still under way. */
export const within = ({ world }: Caller, movements: Movement[], hours: number) =>
  movements.filter(
    ({ entry }) => entry.status !== 'failed' && entry.time > world.now() - hours * HOUR_MS,
  );
