import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { type Asset, decimalsOf, findAsset, underlyingOf } from '../../seeds/assets';
import { createPriceWalk } from './priceWalk';
import { lastTradedAt } from './stockMarket';

const YEAR_S = 365 * 86_400;

const walks = new Map<string, ReturnType<typeof createPriceWalk>>();

/** Jumps that a test has made a price take; its history stays as it was. */
const jumpsState = worldState<{ asset: Asset; time: number; factor: number }[]>(() => []);

const stepState = worldState(() => ({ ms: 1000, firstMs: 0 }));

/**
 * Prices then change only once in so long, and two screens that are compared show the same. No change
 * falls on a whole step from the start, to which tests like to go.
 */
export const slowPrices = (world: World, { stepMs }: { stepMs: number }): void => {
  Object.assign(stepState(world), { ms: stepMs, firstMs: -stepMs / 2 });
};

function walkOf(name: string) {
  const walk = walks.get(name) ?? createPriceWalk(name);
  walks.set(name, walk);
  return walk;
}

export function requireAsset(name: unknown, assetClass?: unknown): Asset {
  const asset = findAsset(String(name), assetClass);
  if (!asset) throw new Refusal('Unknown asset', { field: String(name) });
  return asset;
}

/** The price in US dollars, at any time; it changes every second in which the asset trades. */
export function dollarPrice(world: World, asset: Asset, time = world.now()): Decimal {
  if (asset.underlying) return dollarPrice(world, asset.underlying, time);
  if (asset.volatility === 0) return new Decimal(asset.price);
  const price = jumpsState(world)
    .filter((jump) => jump.asset === asset && jump.time <= time)
    .reduce((moved, { factor }) => moved.mul(factor), new Decimal(asset.price));
  const { ms, firstMs } = stepState(world);
  const passedMs = lastTradedAt(world, asset, time) - world.startedAt - firstMs;
  const seconds = (Math.floor(passedMs / ms) * ms + firstMs) / 1000;
  const drift = (asset.growth * seconds) / YEAR_S;
  return price
    .mul(Math.exp(asset.volatility * walkOf(asset.asset)(seconds) + drift))
    .toDecimalPlaces(decimalsOf(asset.price));
}

export function movePrice(world: World, asset: Asset, to: Decimal): void {
  const factor = to.div(dollarPrice(world, asset)).toNumber();
  jumpsState(world).push({ asset: underlyingOf(asset), time: world.now(), factor });
}

/** Price of one unit of the base in the quote, unrounded. */
export const rateOf = (world: World, base: Asset, quote: Asset, time?: number): Decimal =>
  base === quote
    ? new Decimal(1)
    : dollarPrice(world, base, time).div(dollarPrice(world, quote, time));
