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

/** The newest first. An entry that names no method went by its asset's usual one. */
export function movementsOf(caller: Caller, direction: Direction): Movement[] {
  const methods = methodsOf(caller, direction);
  return entriesOf(caller.world, caller.customer)
    .flatMap((entry) => {
      const leg = direction === 'deposit' ? entry.receive : entry.spend;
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
