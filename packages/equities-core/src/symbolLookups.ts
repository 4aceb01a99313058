/** What the lookups read of an asset record. */
export interface LookupAsset {
  asset_class?: string;
}

export interface SymbolLookupMaps {
  /** Equity symbol by the name of the tokenized asset that tracks it. */
  equityByTokenizedAsset: ReadonlyMap<string, string>;
  tokenizedAssetByEquity: ReadonlyMap<string, string>;
}

export const EMPTY_SYMBOL_LOOKUP_MAPS: SymbolLookupMaps = {
  equityByTokenizedAsset: new Map(),
  tokenizedAssetByEquity: new Map(),
};

/** Lower-case: an X at the end of a ticker belongs to the ticker. */
const REBASED_MARKER = 'x';
const TOKENIZED_NAME = /^(.+?)(?:x|SPV)$/;

/** Goes by the name alone, so a coin of such a name would pass for a tokenized equity. */
export const dangerouslyGetUnderlyingEquitySymbol = (tokenizedAsset: string): string | undefined =>
  TOKENIZED_NAME.exec(tokenizedAsset)?.[1];

/** Goes by the name alone, so it also names twins that do not exist. */
export const dangerouslyGetTokenizedAssetFromEquity = (equitySymbol: string): string =>
  equitySymbol + REBASED_MARKER;

/** Takes the asset records as a list or keyed by asset name. */
export function buildSymbolLookupMaps(
  assets: readonly (LookupAsset & { asset: string })[] | Readonly<Record<string, LookupAsset>>,
): SymbolLookupMaps {
  const named: [string, LookupAsset][] = Array.isArray(assets)
    ? assets.map((asset) => [asset.asset, asset])
    : Object.entries(assets);
  const equityByTokenizedAsset = new Map<string, string>();
  const tokenizedAssetByEquity = new Map<string, string>();
  for (const [name, { asset_class }] of named) {
    const equity = dangerouslyGetUnderlyingEquitySymbol(name);
    if (asset_class !== 'tokenized_asset' || !equity) continue;
    equityByTokenizedAsset.set(name, equity);
    if (!tokenizedAssetByEquity.has(equity)) tokenizedAssetByEquity.set(equity, name);
  }
  return { equityByTokenizedAsset, tokenizedAssetByEquity };
}

export const getUnderlyingEquitySymbolFromMaps = (
  { equityByTokenizedAsset }: SymbolLookupMaps,
  tokenizedAsset: string,
): string | undefined => equityByTokenizedAsset.get(tokenizedAsset);

interface TwinOptions {
  /** Gives nothing for an equity without a twin, in place of the name that a twin would have. */
  allowMissing?: boolean;
}

export const getTokenizedAssetFromEquityFromMaps = (
  { tokenizedAssetByEquity }: SymbolLookupMaps,
  equitySymbol: string,
  { allowMissing = false }: TwinOptions = {},
): string | undefined =>
  tokenizedAssetByEquity.get(equitySymbol) ??
  (allowMissing ? undefined : dangerouslyGetTokenizedAssetFromEquity(equitySymbol));

export const isEquityHalted = (details: { status?: string } | undefined): boolean =>
  details?.status === 'halted';
