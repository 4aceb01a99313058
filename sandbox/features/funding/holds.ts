/*
 * Works out which recent deposits still keep money from leaving, and how much of the portfolio is
 * free of them. Nothing is stored: holds are derived on each call from the customer's deposits,
 * the active situation and the world's clock, so they lapse by themselves as time passes.
 */
import { listFundingWithdrawalHolds, type WithdrawalHold } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { dollarPrice } from '../market/prices';
import { availableOf, positionsOf } from '../portfolio/positions';
import { HOUR_MS, movementsOf } from './movements';
import { type Caller, isIn } from './situations';

const DAY_MS = 24 * HOUR_MS;

function holdsOf(caller: Caller): WithdrawalHold[] {
  const { world } = caller;
  // Only successful deposits by a method with hold days count. Seven hold days end 168 hours after
  // the entry's time.
  const ofDeposits = movementsOf(caller, 'deposit').flatMap(({ entry, method, value }) =>
    method?.holdDays && entry.status === 'successful'
      ? [{ value, method: method.name, ends: entry.time + method.holdDays * DAY_MS }]
      : [],
  );
  const ofSituation = isIn(caller, 'withdrawalHolds')
    ? [
        { value: new Decimal(2500), method: 'Card', ends: world.startedAt + 2 * DAY_MS },
        { value: new Decimal(60_000), method: 'Card', ends: world.startedAt + 6 * DAY_MS },
      ]
    : [];
  return [...ofDeposits, ...ofSituation]
    .filter(({ ends }) => ends > world.now())
    .sort((one, other) => one.ends - other.ends)
    .map(({ value, method, ends }) => ({
      amount_usd: value.toFixed(2),
      method,
      expires: new Date(ends).toISOString(),
    }));
}

/** What may leave for good, in US dollars: the rest of the portfolio covers what is on hold. */
export function worthBeyondHolds(caller: Caller): Decimal {
  const { world, customer } = caller;
  const holds = holdsOf(caller);
  // Infinity means no bound, so a caller that takes the smallest of several limits needs no
  // special case. It also spares the sum below from having no arguments, which `Decimal.sum` does
  // not accept.
  if (holds.length === 0) return new Decimal(Infinity);

  const values = positionsOf(world, customer).map((position) =>
    availableOf(world, customer, position).mul(dollarPrice(world, position.asset)),
  );
  const held = Decimal.sum(...holds.map(({ amount_usd }) => amount_usd));
  // Holds of 62,500 against a worth of 40,000 give 0, not a negative amount. The leading 0 in the
  // sum covers an empty portfolio.
  return Decimal.max(0, Decimal.sum(0, ...values).minus(held));
}

export const holdAnswers = [answer(listFundingWithdrawalHolds, holdsOf)];
