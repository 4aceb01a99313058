import { type AssetDescriptor, isFiat } from '@frontend/formatting-core';

const UNRANKED = 100_000;

/** Fiat first, then the largest coins; ties keep their order. */
export function sortAssetsByMarketCap<Assets extends readonly AssetDescriptor[]>(
  assets: Assets,
  marketCaps: Readonly<Record<string, { market_cap_rank?: number } | undefined>> | undefined,
): Assets | Assets[number][] {
  if (!marketCaps) return assets;
  const rankOf = ({ asset }: AssetDescriptor) => marketCaps[asset]?.market_cap_rank ?? UNRANKED;
  // Looked up once for each asset, since a search sorts thousands with every term.
  return assets
    .map((entry) => ({ entry, group: isFiat(entry) ? 0 : 1, rank: rankOf(entry) }))
    .sort((one, other) => one.group - other.group || one.rank - other.rank)
    .map(({ entry }) => entry);
}
