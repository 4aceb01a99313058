import type { HistoricalBalances, PortfolioDetailAsset } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { type Asset, isFiat, isHeldElsewhere } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { isFlexible } from '../earn/settings';
import { futuresValuesOf } from '../futures/worth';
import { rateOf, requireAsset } from '../market/prices';
import { bundlesOf } from './bundled';
import {
  type Entry,
  filingOf,
  type Leg,
  movesWithinBalance,
  receivedLegsOf,
  spendsBalance,
  spentLegsOf,
} from './entries';
import { entriesOf, entriesUnderWay } from './ledger';
import { applyEntry, availableOf, type Position, type Positions, positionsOf } from './positions';

type Value = (amount: Decimal) => Decimal;

function createValue(world: World, asset: Asset, quote: Asset, time?: number): Value {
  const rate = rateOf(world, asset, quote, time);
  return (amount) => amount.mul(rate).toDecimalPlaces(quote.decimals);
}

/**
 * A position's value by the category it counts in. The parts are rounded and then added, here
 * and everywhere, so that no total differs from the sum of what is shown.
 */
function valuesByCategory({ asset, balance, locked }: Position, value: Value) {
  const free = value(balance.minus(locked));
  if (asset.assetClass === 'equity') return { equity: free };
  return { spot: free, 'earn-locked': value(locked) };
}

const sum = (values: Decimal[]) => Decimal.sum(0, ...values);

/** What is on its way back from a strategy: it stays locked, and earns nothing more. */
const leavingEarn = (world: World, customer: Customer, asset: Asset) =>
  sum(
    entriesUnderWay(world, customer).flatMap((entry) =>
      movesWithinBalance(entry) && entry.receive?.asset === asset ? [entry.receive.amount] : [],
    ),
  );

export function readDetail(world: World, customer: Customer, quote: Asset): PortfolioDetailAsset[] {
  const bundles = readBundles(world, customer, quote);
  return positionsOf(world, customer, quote).map((position) => {
    const { asset, balance, locked, cost } = position;
    const value = createValue(world, asset, quote);
    const available = availableOf(world, customer, position);
    const leaving = leavingEarn(world, customer, asset);
    const entryPrice = isFiat(asset) || balance.isZero() ? undefined : cost.div(balance);
    return {
      asset: asset.asset,
      class: asset.assetClass,
      cash_balance: balance.toFixed(),
      cash_value: sum(Object.values(valuesByCategory(position, value))).toFixed(),
      avail_trade: available.toFixed(),
      avail_trade_value: value(available).toFixed(),
      earn_flex_value: isFlexible({ world, customer }, asset.asset)
        ? value(available).toFixed()
        : '0',
      earn_locked_value: value(locked.minus(leaving)).toFixed(),
      staked_held_unbonding_value: value(leaving).toFixed(),
      parachain_value: '0',
      bundles: bundles.flatMap(({ id, parts }) =>
        parts
          .filter((part) => part.asset === asset)
          .map(({ amount, value }) => ({ id, balance: amount.toFixed(), value: value.toFixed() })),
      ),
      avg_entry_price: entryPrice?.toSignificantDigits(12).toFixed(),
    };
  });
}

/** What is in each bundle and its worth. Its coins are in the detail too, like any other. */
export function readBundles(world: World, customer: Customer, quote: Asset) {
  return [...bundlesOf(world, customer)].flatMap(([id, legs]) => {
    const parts = legs.map(({ asset, amount }) => ({
      asset,
      amount,
      value: createValue(world, asset, quote)(amount),
    }));
    const total = sum(parts.map(({ value }) => value));
    return total.gt(0) ? [{ id, parts, total_value: total.toFixed() }] : [];
  });
}

export const totalOf = (assets: readonly PortfolioDetailAsset[]): string =>
  sum(assets.map(({ cash_value }) => new Decimal(cash_value))).toFixed();

/** What lies at the futures venue, which no line of the detail holds. */
function futuresAt(world: World, customer: Customer, quote: Asset, time = world.now()) {
  const value = createValue(world, requireAsset('USD'), quote, time);
  const { cash, pnl } = futuresValuesOf({ world, customer }, time);
  return { 'multi-futures-cash': value(cash), 'multi-futures-unrealized-pnl': value(pnl) };
}

export const accountValueOf = (world: World, customer: Customer, quote: Asset): string =>
  Decimal.sum(
    totalOf(readDetail(world, customer, quote)),
    ...Object.values(futuresAt(world, customer, quote)),
  ).toFixed();

/** The account's value at one time, by category. */
function readPoint(world: World, positions: Positions, quote: Asset, time: number) {
  const byCategory: Record<string, Decimal> = {};
  for (const position of positions.values()) {
    const values = valuesByCategory(position, createValue(world, position.asset, quote, time));
    for (const [category, amount] of Object.entries(values)) {
      byCategory[category] = amount.plus(byCategory[category] ?? 0);
    }
  }
  return byCategory;
}

/** What an entry brought into the account, less what it took out, at the prices of its time. */
function transferredBy(world: World, entry: Entry, quote: Asset): Decimal {
  if (entry.status !== 'successful') return new Decimal(0);
  const worthOf = (legs: readonly Leg[]) =>
    sum(
      legs
        .filter(({ asset }) => !isHeldElsewhere(asset))
        .map(({ asset, amount }) => amount.mul(rateOf(world, asset, quote, entry.time))),
    );
  const spent = worthOf(spentLegsOf(entry));
  const isFromOutside = !spendsBalance(entry);
  if (!filingOf(entry).crosses) return isFromOutside ? spent : new Decimal(0);
  return worthOf(receivedLegsOf(entry)).minus(isFromOutside ? 0 : spent);
}

export interface HistoryRequest {
  quote: Asset;
  /** In milliseconds since the epoch; never before the account's first transaction. */
  start: number | undefined;
  points: number;
  categories: readonly string[];
  pnlTypes: readonly string[];
}

/** The account's value up to now, where it is what the detail adds up to. */
export function readHistory(
  world: World,
  customer: Customer,
  { quote, start, points, categories, pnlTypes }: HistoryRequest,
): HistoricalBalances {
  const now = world.now();
  const entries = entriesOf(world, customer);
  const opened = entries[0]?.time ?? Number.POSITIVE_INFINITY;
  const isYounger = (start ?? 0) < opened;
  const from = Math.min(Math.max(start ?? 0, opened), now);
  const count = isYounger ? points - 1 : points;
  const times = [
    // The moment before tells that the account had nothing yet.
    ...(isYounger ? [from - 1000] : []),
    ...Array.from(
      { length: count },
      (_unused, index) => now - ((now - from) * (count - 1 - index)) / Math.max(1, count - 1),
    ),
  ];

  const positions: Positions = new Map();
  let applied = 0;
  let transferred = new Decimal(0);
  const transfers: (string | null)[] = [];
  const readings = times.map((time) => {
    for (let next = entries[applied]; next && next.time <= time; next = entries[++applied]) {
      applyEntry(world, positions, next);
      transferred = transferred.plus(transferredBy(world, next, quote));
    }
    transfers.push(time < opened ? null : transferred.toDecimalPlaces(quote.decimals).toFixed());
    if (time < opened) return null;
    const futures: Record<string, Decimal> = futuresAt(world, customer, quote, time);
    return { ...readPoint(world, positions, quote, time), ...futures };
  });
  const series = (names: readonly string[]) =>
    Object.fromEntries(
      names.map((name) => [
        name,
        readings.map((point) => point && (point[name]?.toFixed() ?? '0')),
      ]),
    );
  return {
    dates: times.map((time) => Math.floor(time / 1000)),
    categories: series(categories),
    pnl_types: series(pnlTypes),
    transfers,
  };
}
