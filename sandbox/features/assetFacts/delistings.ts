import type { World } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { isAnnounced } from './situations';

const DAY_MS = 86_400_000;
const DAYS_TO_DELISTING: Record<string, number> = { ALGO: 21, TRX: -7 };

const delisting = (world: World, code: string, inDays: number) => ({
  assets: [{ code, assetClass: 'currency' }],
  isSellOnly: true,
  isDelisted: inDays < 0,
  delistedAt: new Date(world.startedAt + inDays * DAY_MS).toISOString(),
  supportArticleUrl: 'https://support.vorlan.example/articles/delistings',
});

/** From the announcement on, nobody can buy it. */
export const isLeavingTheList = (world: World, { asset }: Asset) =>
  Object.hasOwn(DAYS_TO_DELISTING, asset) && isAnnounced(world, 'delistings');

/** It is neither traded nor taken in any more, and can only be withdrawn. */
export const isDelisted = (world: World, asset: Asset) =>
  isLeavingTheList(world, asset) && Number(DAYS_TO_DELISTING[asset.asset]) < 0;

/** As the customer's list of assets tells it. */
export function listingStatusOf(world: World, asset: Asset) {
  if (!isLeavingTheList(world, asset)) return 'enabled';
  return isDelisted(world, asset) ? 'delisted' : 'sell_only';
}

export const delistingFlags = (world: World) =>
  isAnnounced(world, 'delistings')
    ? {
        assetDelistings: Object.entries(DAYS_TO_DELISTING).map(([code, days]) =>
          delisting(world, code, days),
        ),
      }
    : {};
