/*
 * Brings the customers' bundles back to their weights at the start of each month, in UTC.
 * planRebalancing sets a timer, which runs rebalance for each bundle held and then plans the next
 * month. rebalance compares holdings with weights through toRebalance and books the result as a
 * single ledger entry. A flag kept per world stops a second timer from being set while one is
 * waiting.
 */
import { TZDate } from '@date-fns/tz';
import { addMonths, startOfMonth } from 'date-fns';
import { Decimal } from 'decimal.js';
import { later } from '../../core/clock';
import { type World, worldState } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { dollarPrice } from '../market/prices';
import { canTradeNow, nextOpening } from '../market/stockMarket';
import { bundlesOf } from '../portfolio/bundled';
import type { Leg } from '../portfolio/entries';
import { addEntry } from '../portfolio/ledger';
import { readAsset } from '../trade/orders';
import type { Trader } from '../trade/payment';
import { roundDown } from '../trade/pricing';
import { buyableBundleFor } from './offer';
import { nameOf, sellableBundleOf, sum } from './pricing';

/** Of the bundle's worth: a smaller difference is left alone. */
const SMALLEST_DRIFT = 0.002;

/** What has to be sold and bought to bring a bundle back to its weights, at no cost. */
function toRebalance(
  world: World,
  held: readonly Leg[],
  weights: ReadonlyMap<Leg['asset'], Decimal>,
) {
  const worthIn = (legs: readonly Leg[]) =>
    sum(legs.map(({ asset, amount }) => amount.mul(dollarPrice(world, asset))));
  const total = worthIn(held);
  const whole = sum([...weights.values()]);
  // Both sides are needed: an asset that is held but has no weight gets a target of 0 and is sold,
  // and one that has a weight but isn't held is bought.
  const assets = new Set([...held.map(({ asset }) => asset), ...weights.keys()]);
  const moves = [...assets].flatMap((asset) => {
    const target = total.mul(weights.get(asset) ?? 0).div(whole);
    // With 600 and 400 dollars held at equal weights, each target is 500, so the drifts are -100
    // and 100. Up to 2 dollars, 0.002 of the 1000, would be left alone.
    const drift = target.minus(worthIn(held.filter((leg) => leg.asset === asset)));
    if (drift.abs().lte(total.mul(SMALLEST_DRIFT))) return [];
    const amount = roundDown(drift.abs().div(dollarPrice(world, asset)), asset);
    return [{ isBuy: drift.gt(0), leg: { asset, amount } }];
  });
  return {
    swept: moves.flatMap(({ isBuy, leg }) => (isBuy ? [] : [leg])),
    bought: moves.flatMap(({ isBuy, leg }) => (isBuy ? [leg] : [])),
  };
}

function rebalance(trader: Trader, symbol: string): void {
  const { world, customer } = trader;
  const held = sellableBundleOf(trader, symbol);
  const { allocations } = buyableBundleFor(trader, symbol);
  // Without allocations the sum of the weights would be zero, and the targets would be divided by
  // it.
  if (held.length === 0 || allocations.length === 0) return;
  const weights = new Map(
    allocations.map(({ asset, weight }) => [readAsset(asset), new Decimal(weight)]),
  );
  const assets = [...held.map(({ asset }) => asset), ...weights.keys()];
  // One closed market holds back the whole bundle. The later run reads holdings and weights anew,
  // as they may have changed by then.
  if (!assets.every((asset) => canTradeNow(world, asset))) {
    const opening = nextOpening(world);
    if (opening) later(world, opening - world.now(), () => rebalance(trader, symbol));
    return;
  }
  const { swept, bought } = toRebalance(world, held, weights);
  if (swept.length === 0 || bought.length === 0) return;
  const core = { bundle: { id: symbol, name: nameOf(symbol) }, trade_type: 'rebalance' } as const;
  addEntry(world, customer, { type: 'bundle_trade', status: 'successful', core, swept, bought });
}

export function rebalanceBundles(world: World): void {
  for (const customer of customersState(world)) {
    for (const symbol of bundlesOf(world, customer).keys()) rebalance({ world, customer }, symbol);
  }
}

const planState = worldState(() => ({ isMade: false }));

/** On the first of each month. */
export function planRebalancing(world: World): void {
  const plan = planState(world);
  if (plan.isMade) return;
  plan.isMade = true;
  const next = addMonths(startOfMonth(new TZDate(world.now(), 'UTC')), 1).getTime();
  later(world, next - world.now(), () => {
    rebalanceBundles(world);
    // Must come before the next call, which would otherwise return at once and end the monthly
    // chain.
    plan.isMade = false;
    planRebalancing(world);
  });
}
