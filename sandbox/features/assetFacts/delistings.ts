import type { World } from '../../core/world';
import { isAnnounced } from './situations';

const DAY_MS = 86_400_000;

const delisting = (world: World, code: string, inDays: number) => ({
  assets: [{ code, assetClass: 'currency' }],
  isSellOnly: true,
  isDelisted: inDays < 0,
  delistedAt: new Date(world.startedAt + inDays * DAY_MS).toISOString(),
  supportArticleUrl: 'https://support.vorlan.example/articles/delistings',
});

export const delistingFlags = (world: World) =>
  isAnnounced(world, 'delistings')
    ? { assetDelistings: [delisting(world, 'ALGO', 21), delisting(world, 'TRX', -7)] }
    : {};
