/*
 * Joins lists of assets that may name the same thing twice. `mergeAssetsBySymbol` lets the first
 * list win, while the merge of stocks and their twins lets the twin win.
 */
import type { AssetEntry } from '@frontend/trade-foundation';
import { marketCapOf, sortTokenizedEquitiesByMarketCap } from './order';

export function mergeAssetsBySymbol<Asset extends { asset: string }>(
  first: readonly Asset[],
  second: readonly Asset[],
): Asset[] {
  const codes = new Set(first.map(({ asset }) => asset));
  return [...first, ...second.filter(({ asset }) => !codes.has(asset))];
}

interface Twins {
  equities: readonly AssetEntry[];
  tokenizedAssets: readonly AssetEntry[];
  getUnderlyingEquitySymbol: (code: string) => string | undefined;
  preferStandaloneByMarketCap?: boolean;
}

/** A tokenized stock takes the place of the stock that it tracks; the others stand alone. */
export function mergeUnifiedEquitiesAndHoldexForSearch({
  equities,
  tokenizedAssets,
  getUnderlyingEquitySymbol,
  preferStandaloneByMarketCap = false,
}: Twins): AssetEntry[] {
  const merged = new Map(equities.map((equity) => [equity.asset, equity]));
  const standalone = new Map<string, AssetEntry>();
  for (const twin of tokenizedAssets) {
    const symbol = getUnderlyingEquitySymbol(twin.asset) || twin.asset;
    // Setting a key that a `Map` already has keeps its position, so the twin appears exactly where
    // the stock was. If two twins share a symbol, the later one remains.
    (merged.has(symbol) ? merged : standalone).set(symbol, twin);
  }
  if (!preferStandaloneByMarketCap || merged.size === 0) {
    return [...standalone.values(), ...merged.values()];
  }

  const waiting = sortTokenizedEquitiesByMarketCap([...standalone.values()]);
  const interleaved = [...merged.values()].flatMap((entry) => {
    // `waiting` runs from large to small, so the larger ones are always at its front and `splice`
    // removes exactly those. Equal size does not count as larger.
    const larger = waiting.filter((other) => marketCapOf(other) > marketCapOf(entry));
    return [...waiting.splice(0, larger.length), entry];
  });
  return [...interleaved, ...waiting];
}
