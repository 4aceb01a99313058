import { type World, worldState } from '../../core/world';
import { type Asset, NEWCOMERS, underlyingOf } from '../../seeds/assets';

const DAY_MS = 86_400_000;

/** Counted from the world's start. */
const LISTED_IN_DAYS: Record<string, number> = {
  LUMR: 12,
  NWND: 26,
  PLCD: 4,
  LINK: Number.POSITIVE_INFINITY,
};

const broughtForwardState = worldState(() => new Map<string, number>());

/** The first moment at which the share of a coming company trades. */
export function listedAt(world: World, asset: Asset): number {
  const { asset: symbol } = underlyingOf(asset);
  return (
    broughtForwardState(world).get(symbol) ??
    world.startedAt + (LISTED_IN_DAYS[symbol] ?? 0) * DAY_MS
  );
}

export const isListed = (world: World, asset: Asset): boolean =>
  listedAt(world, asset) <= world.now();

export function listNow(world: World, asset: Asset): void {
  if (!isListed(world, asset))
    broughtForwardState(world).set(underlyingOf(asset).asset, world.now());
}

/** Those that are new among the assets of the market. */
export const newAssetsIn = (world: World): readonly Asset[] =>
  NEWCOMERS.filter((asset) => isListed(world, asset));
