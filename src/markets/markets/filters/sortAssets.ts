import { isCurrency } from '@frontend/formatting-core';
import { type AssetLike, hasAllEquitiesData } from '@frontend/trade-foundation';
import type { MarketCap } from '@frontend/zweb-internal-handlers';
import { peekChange } from '../prices/pricesStore';

/** Screens may have keys of their own; an unknown one orders nothing. */
export type AssetFilterType =
  'mostPopular' | 'gainers' | 'losers' | 'volume' | 'hot' | 'new' | 'perps' | (string & {});

export type AssetStatistics = Readonly<Record<string, Partial<MarketCap> | undefined>>;

/** What a disabled list gives, always as the same object. */
export const NO_ASSETS: readonly never[] = [];

/** Over the last 24 hours, in per cent. Does not follow the prices, so that a list stays still. */
export function getChangePct(asset: AssetLike, statistics: AssetStatistics | undefined) {
  if (hasAllEquitiesData(asset)) return Number(asset.data.change_pct ?? 0);
  if (!isCurrency(asset)) return undefined;
  const change = peekChange(asset.asset);
  return change !== undefined && Number.isFinite(change)
    ? change * 100
    : Number(statistics?.[asset.asset]?.change_pct_24h ?? 0);
}

export function sortAssets<Asset extends AssetLike>(
  assets: readonly Asset[],
  statistics: AssetStatistics | undefined,
  filter: AssetFilterType,
): readonly Asset[] {
  if (!statistics) return assets;
  // The statistics are those of coins, and a share can have the code of one.
  const statisticsOf = (asset: Asset) => (isCurrency(asset) ? statistics[asset.asset] : undefined);
  const marketCapOf = (asset: Asset) =>
    (hasAllEquitiesData(asset) ? asset.data : statisticsOf(asset))?.market_cap;
  // A coin's volume is told in dollars, and a share's must be too before the two are compared.
  const volumeOf = (asset: Asset) =>
    hasAllEquitiesData(asset)
      ? Number(asset.data.volume) * Number(asset.data.price)
      : statisticsOf(asset)?.volume_24h;
  /** Where much is traded, the price tells which side wants it more. */
  const eagernessOf = (asset: Asset) =>
    Number(volumeOf(asset)) * (getChangePct(asset, statistics) ?? 0);
  const rank = (direction: 1 | -1, read: (asset: Asset) => string | number | undefined) =>
    assets
      .map((asset) => ({ asset, rank: direction * (Number(read(asset)) || 0) }))
      .sort((one, other) => one.rank - other.rank);
  const by = (...order: Parameters<typeof rank>) => rank(...order).map(({ asset }) => asset);
  /** Only those that went that way: on a bad day, the best of the rest is no gainer. */
  const only = (...order: Parameters<typeof rank>) =>
    rank(...order).flatMap((entry) => (entry.rank < 0 ? entry.asset : []));

  switch (filter) {
    case 'mostPopular':
      return by(-1, marketCapOf);
    case 'gainers':
      return only(-1, (asset) => getChangePct(asset, statistics));
    case 'losers':
      return only(1, (asset) => getChangePct(asset, statistics));
    case 'bought':
      return only(-1, eagernessOf);
    case 'sold':
      return only(1, eagernessOf);
    case 'volume':
    case 'hot':
      return by(1, volumeOf).reverse();
    default:
      return [...assets];
  }
}
