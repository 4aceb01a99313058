/**
 * Judges a pair from its two symbols, the customer's access to ETFs and whatever asset data the
 * caller has. Missing data doesn't rule a pair out: only a missing equity symbol, a twin known to
 * be of another class, or a known ETF where ETFs are withheld does.
 */
interface Counterparts {
  equitySymbol: string | undefined;
  tokenizedAssetSymbol?: string;
  canSeeETFs: boolean;
  assetsMap?: Readonly<Record<string, { asset_class?: string; type?: string }>>;
}

/** Whether an equity and its tokenized twin may be shown as one asset. */
export function canUseEquityAsUnifiedCounterpart({
  equitySymbol,
  tokenizedAssetSymbol,
  canSeeETFs,
  assetsMap = {},
}: Counterparts): boolean {
  if (!equitySymbol) return false;
  const equity = assetsMap[equitySymbol];
  const twin = tokenizedAssetSymbol ? assetsMap[tokenizedAssetSymbol] : undefined;
  if (twin?.asset_class !== undefined && twin.asset_class !== 'tokenized_asset') return false;
  return canSeeETFs || (equity?.type !== 'etf' && twin?.type !== 'etf');
}
