/*
 * Works out how much a customer may still deposit or withdraw, from account limits, method limits
 * and the balance. Past movements are summed over each period and taken from the account's dollar
 * limits, which are then also written in the asset. `readLimits` joins these with what can be
 * spent for the limit endpoints, and `maximumOf` adds the method's own bounds. Nothing is stored
 * here: each call counts the movements again.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { type Asset, isFiat } from '../../seeds/assets';
import { dollarPrice } from '../market/prices';
import { availableBalance } from '../portfolio/positions';
import { mostToSpend } from '../portfolio/wayOut';
import { requireAssetOf } from './catalogue';
import type { Direction, FundingMethod } from './catalogue/method';
import { movementsOf, within } from './movements';
import { type Caller, isIn } from './situations';

const DAY = 24;
const MONTH = 720;

/** In US dollars, by the period's length in hours. Cash and crypto each count for themselves. */
function accountLimitsOf(
  caller: Caller,
  direction: Direction,
  asset: Asset,
): Record<number, number> {
  // Crypto deposits have no account limit. The empty table becomes an empty list of periods, which
  // later steps read as no bound.
  if (direction === 'deposit' && !isFiat(asset)) return {};
  if (isIn(caller, 'lowFundingLimits')) return { [DAY]: 1000, [MONTH]: 5000 };
  return isFiat(asset)
    ? { [DAY]: 100_000, [MONTH]: 500_000 }
    : { [DAY]: 500_000, [MONTH]: 5_000_000 };
}

/**
 * Rounding down keeps a shown limit from exceeding the real one: with two decimals, 10.999 becomes
 * 10.99.
 */
const roundedDown = (amount: Decimal, { decimals }: Asset) =>
  amount.toDecimalPlaces(decimals, Decimal.ROUND_DOWN).toFixed();

function periodsOf(caller: Caller, direction: Direction, asset: Asset) {
  const alike = movementsOf(caller, direction).filter(
    ({ leg }) => isFiat(leg.asset) === isFiat(asset),
  );
  return Object.entries(accountLimitsOf(caller, direction, asset)).map(([period, limit]) => {
    const hours = Number(period);
    const maximum = new Decimal(limit);
    // The leading 0 gives `Decimal.sum` an argument when there were no movements; without one it
    // throws.
    const used = Decimal.sum(0, ...within(caller, alike, hours).map(({ value }) => value));
    // Never below zero: with 1200 used of 1000, nothing remains rather than -200.
    return { hours, maximum, used, remaining: Decimal.max(0, maximum.minus(used)) };
  });
}

/** How much of the account's limits is used, in the asset itself and in US dollars. */
export function periodLimitsOf(caller: Caller, direction: Direction, asset: Asset) {
  const periods = periodsOf(caller, direction, asset);
  if (periods.length === 0) return [];
  const price = dollarPrice(caller.world, asset);
  // Writes the same periods once per unit, keyed by seconds, so a day is 86400. At a price of
  // 50,000 dollars, a limit of 500,000 dollars is written as 10 in the asset.
  const table = (write: (dollars: Decimal) => string) =>
    Object.fromEntries(
      periods.map(({ hours, maximum, used, remaining }) => [
        hours * 3600,
        { maximum: write(maximum), used: write(used), remaining: write(remaining) },
      ]),
    );
  // The asset's own table must stay first, because `readLimits` takes its bounds from index 0.
  return [
    {
      limit_type: 'amount',
      description: `Limits in ${asset.asset}`,
      limits: table((dollars) => roundedDown(dollars.div(price), asset)),
    },
    {
      limit_type: 'equiv_amount',
      description: 'Limits in US dollars',
      limits: table((dollars) => dollars.toFixed(2, Decimal.ROUND_DOWN)),
    },
  ];
}

function readLimits(caller: Caller, direction: Direction, asset: Asset): api.FundingLimitsRecord {
  const { world, customer } = caller;
  const funding_limits = periodLimitsOf(caller, direction, asset);
  const amounts = funding_limits[0]?.limits ?? {};
  const bounds = Object.values(amounts).map(({ remaining }) => remaining);
  const isWithdrawal = direction === 'withdraw';
  if (isWithdrawal) {
    // What can be spent is a bound too, so a withdrawal has a limit even where no period applies.
    bounds.push(roundedDown(mostToSpend(caller, asset, 'withdrawal'), asset));
  }
  // Reached by deposits without account limits. `Decimal.min` needs at least one value, so this
  // return must stay ahead of it.
  if (bounds.length === 0) return { funding_limits };

  // The tightest bound wins: with 1000 left today, 400 this month and 250 to spend, the limit is
  // 250.
  return {
    daily: amounts[DAY * 3600]?.remaining,
    monthly: amounts[MONTH * 3600]?.remaining,
    limit: {
      limit: Decimal.min(...bounds).toFixed(),
      ...(isWithdrawal && {
        balance: roundedDown(availableBalance(world, customer, asset), asset),
      }),
    },
    funding_limits,
  };
}

export function methodLimitsOf(caller: Caller, method: FundingMethod): api.FundingMethodLimits {
  const { asset, direction, minimum, maximum, rolling = {} } = method;
  const usedWithin = (hours: number) => {
    // Methods are compared by identity, so `method` must be the same object that the movements
    // refer to; a copy would count nothing as used. The sum is in the method's asset, not in
    // dollars.
    const own = movementsOf(caller, direction).filter((movement) => movement.method === method);
    return Decimal.sum(0, ...within(caller, own, hours).map(({ leg }) => leg.amount)).toFixed();
  };
  return {
    asset: asset.asset,
    minimum,
    maximum,
    rolling: Object.entries(rolling).map(([hours, max]) => ({
      period_hours: Number(hours),
      max,
      used: usedWithin(Number(hours)),
    })),
  };
}

/** The most of a balance that may leave it now, or that may come to it. */
export function accountMaximumOf(caller: Caller, direction: Direction, asset: Asset) {
  const { limit } = readLimits(caller, direction, asset);
  return limit && new Decimal(limit.limit);
}

/**
 * The most that the method can move now, with its fee; nothing where there is no bound. Money that
 * is converted before it leaves is bounded by `accountMaximumOf` the balance that it leaves.
 */
export function maximumOf(caller: Caller, method: FundingMethod): Decimal | undefined {
  const { direction, asset, heldIn } = method;
  const { rolling = [] } = methodLimitsOf(caller, method);
  const isConvertedFirst = heldIn !== undefined && direction === 'withdraw';
  // A method maximum of 10,000 and a rolling 2,000 with 1,500 used leave 500. Bounds that are
  // absent are dropped before the minimum is taken.
  const bounds = [
    isConvertedFirst ? undefined : accountMaximumOf(caller, direction, asset),
    method.maximum,
    ...rolling.map(({ max, used = 0 }) => Decimal.max(0, new Decimal(max).minus(used))),
  ].filter((bound) => bound !== undefined);
  return bounds.length > 0 ? Decimal.min(...bounds) : undefined;
}

const limitsFor = (direction: Direction) => (call: Caller & { query: Record<string, unknown> }) =>
  readLimits(call, direction, requireAssetOf(call.query));

export const limitAnswers = [
  answer(api.getDepositsLimits, limitsFor('deposit')),
  answer(api.getWithdrawalsLimits, limitsFor('withdraw')),
  answer(api.listFundingDepositLimitsV1, limitsFor('deposit')),
  answer(api.listFundingWithdrawalLimitsV1, limitsFor('withdraw')),
  // What is sent to another customer counts as a withdrawal.
  answer(api.getPeerToPeerLimit, limitsFor('withdraw')),
];
