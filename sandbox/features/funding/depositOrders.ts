/*
 * Holds the steps that ways of depositing can share: recognising a repeated request, checking the
 * amount and writing the ledger entry. The caller is expected to look for an earlier deposit
 * first, then check the amount, then book, because `bookDeposit` checks neither limits nor
 * duplicates itself.
 */
import type { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { rateOf } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { addEntry } from '../portfolio/ledger';
import { roundDown } from '../trade/pricing';
import type { FundingMethod } from './catalogue/method';
import { requireAmount } from './fees';
import { maximumOf } from './limits';
import { movementsOf } from './movements';
import type { Caller } from './situations';
import { toFundingStatus } from './statuses';

/** What a request that is sent again is answered with. */
export function findEarlierDeposit(caller: Caller, requestId: unknown) {
  // Without the test of `requestId`, a request that has none would match the first deposit that
  // was also booked without one.
  const earlier = movementsOf(caller, 'deposit').find(
    ({ entry }) => requestId && entry.funding?.requestId === requestId,
  );
  return earlier && toFundingStatus('deposit', earlier);
}

export function requireDepositAmount(caller: Caller, method: FundingMethod, text: unknown) {
  const amount = requireAmount(text);
  // With two decimals, 10.05 passes and 10.005 is refused rather than rounded.
  if (amount.decimalPlaces() > method.asset.decimals)
    throw new Refusal('Invalid arguments', { field: 'amount' });
  if (amount.lt(method.minimum)) throw new Refusal('Amount too small', { field: 'amount' });
  // An amount equal to the maximum passes, and a method without a maximum is not capped here.
  if (maximumOf(caller, method)?.lt(amount)) throw new Refusal('Deposit limit exceeded');
  return amount;
}

/** Of a method that takes no fee. */
export function bookDeposit(
  { world, customer }: Caller,
  method: FundingMethod,
  amount: Decimal,
  {
    status,
    state,
    convertTo,
    account,
    ...funding
  }: Pick<Entry, 'status' | 'state'> & {
    convertTo?: Asset;
    account?: string;
  } & Omit<NonNullable<Entry['funding']>, 'method'>,
) {
  const leg = { asset: method.asset, amount };
  // When converting, the rate is the price of one unit received: 100 spent at a rate of 50 gives
  // 2, rounded down so that no more is credited than was paid for.
  const legs = convertTo
    ? {
        type: 'deposit_action' as const,
        spend: leg,
        receive: {
          asset: convertTo,
          amount: roundDown(amount.div(rateOf(world, convertTo, method.asset)), convertTo),
        },
      }
    : { type: 'deposit' as const, receive: leg };
  const entry = addEntry(world, customer, {
    ...legs,
    status,
    state,
    funding: { method: method.name, ...funding },
    extended: account ? { address_description: account } : undefined,
  });
  // Reports the leg in the method's own currency, even when the ledger entry received another
  // asset.
  return { ...toFundingStatus('deposit', { entry, leg, method }), id: entry.id };
}
