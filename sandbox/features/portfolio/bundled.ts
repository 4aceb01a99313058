import { Decimal } from 'decimal.js';
import { forgetBalances, untilBalancesChange } from '../../core/announcements';
import { type World, worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import type { Leg } from './entries';
import { entriesOf } from './ledger';

interface Release {
  requestId: string;
  symbol: string;
  legs: readonly Leg[];
}

/** Bundles that were taken apart: their coins stay in the account, as coins like any other. */
const releasesState = worldState(() => new Map<string, Release[]>());

export const releasesOf = (world: World, { accountId }: Customer): readonly Release[] =>
  releasesState(world).get(accountId) ?? [];

export function addRelease(world: World, customer: Customer, release: Release): void {
  releasesState(world).set(customer.accountId, [...releasesOf(world, customer), release]);
  forgetBalances(world, customer.accountId);
}

/** What each bundle holds, by its symbol. A sale takes its coins out once it has gone through. */
export const bundlesOf = untilBalancesChange((world, customer: Customer) => {
  const bundles = new Map<string, Map<Asset, Decimal>>();
  const move = (symbol: string, legs: readonly Leg[], sign: 1 | -1) => {
    const held = bundles.get(symbol) ?? new Map<Asset, Decimal>();
    bundles.set(symbol, held);
    for (const { asset, amount } of legs) {
      held.set(asset, amount.mul(sign).plus(held.get(asset) ?? 0));
    }
  };
  for (const { core, status, bought = [], swept = [] } of entriesOf(world, customer)) {
    if (!core?.bundle || status !== 'successful') continue;
    move(core.bundle.id, bought, 1);
    move(core.bundle.id, swept, -1);
  }
  for (const { symbol, legs } of releasesOf(world, customer)) move(symbol, legs, -1);
  return new Map(
    [...bundles].map(([symbol, held]) => [
      symbol,
      [...held].flatMap(([asset, amount]): Leg[] => (amount.gt(0) ? [{ asset, amount }] : [])),
    ]),
  );
});

const isBeingSold = (world: World, customer: Customer, symbol: string) =>
  entriesOf(world, customer).some(
    ({ core, status, swept }) => swept && status === 'in_progress' && core?.bundle?.id === symbol,
  );

/** What can be sold or taken apart now: nothing while an earlier sale is under way. */
export const freeBundleOf = (world: World, customer: Customer, symbol: string): Leg[] =>
  isBeingSold(world, customer, symbol) ? [] : (bundlesOf(world, customer).get(symbol) ?? []);

/** The part of a balance that belongs to bundles, and isn't traded by itself. */
export function bundledAmountOf(world: World, customer: Customer, asset: Asset): Decimal {
  const amounts = [...bundlesOf(world, customer).values()]
    .flat()
    .flatMap((leg) => (leg.asset === asset ? [leg.amount] : []));
  return Decimal.sum(0, ...amounts);
}
