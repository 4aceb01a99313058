import { listFundingWithdrawalHolds, type WithdrawalHold } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import type { Asset } from '../../seeds/assets';
import { dollarPrice } from '../market/prices';
import { availableBalance, availableOf, positionsOf } from '../portfolio/positions';
import { HOUR_MS, movementsOf } from './movements';
import { type Caller, isIn } from './situations';

const DAY_MS = 24 * HOUR_MS;

function holdsOf(caller: Caller): WithdrawalHold[] {
  const { world } = caller;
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

/** The free balance, as far as the rest of the portfolio covers what is on hold. */
export function balanceBeyondHolds(caller: Caller, asset: Asset): Decimal {
  const { world, customer } = caller;
  const balance = availableBalance(world, customer, asset);
  const holds = holdsOf(caller);
  if (holds.length === 0) return balance;

  const values = positionsOf(world, customer).map((position) =>
    availableOf(world, customer, position).mul(dollarPrice(world, position.asset)),
  );
  const free = Decimal.sum(0, ...values).minus(
    Decimal.sum(...holds.map(({ amount_usd }) => amount_usd)),
  );
  return Decimal.max(0, Decimal.min(balance, free.div(dollarPrice(world, asset))));
}

export const holdAnswers = [answer(listFundingWithdrawalHolds, holdsOf)];
