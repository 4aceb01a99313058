/*
 * Translates between a tokenized asset and the equity that it tracks, in both directions. Each
 * call first looks for lookup maps through the shared query client, and turns to the
 * `dangerously…` functions only when there are none.
 */
import {
  dangerouslyGetTokenizedAssetFromEquity,
  dangerouslyGetUnderlyingEquitySymbol,
  getTokenizedAssetFromEquityFromMaps,
  getUnderlyingEquitySymbolFromMaps,
  readSymbolLookupMaps,
} from '@frontend/equities-core';
import { queryClient } from '../queryClient';

/** For code outside screens; nothing where the asset tracks no equity. */
export function getUnderlyingEquitySymbol(tokenizedAsset: string): string | undefined {
  // Read anew on each call, so maps that arrive later are used from then on.
  const maps = readSymbolLookupMaps(queryClient);
  return maps
    ? getUnderlyingEquitySymbolFromMaps(maps, tokenizedAsset)
    : dangerouslyGetUnderlyingEquitySymbol(tokenizedAsset);
}

/**
 * The reverse direction; undefined when no tokenized asset is found.
 */
export function getTokenizedAssetFromEquity(equitySymbol: string): string | undefined {
  const maps = readSymbolLookupMaps(queryClient);
  return maps
    ? getTokenizedAssetFromEquityFromMaps(maps, equitySymbol)
    : dangerouslyGetTokenizedAssetFromEquity(equitySymbol);
}
