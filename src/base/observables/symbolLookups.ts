/*
 * Finds the equity behind a tokenized asset and the reverse. Once the assets are loaded, the
 * answers come from maps computed from them; until then, from a lookup that gets nothing but the
 * symbol.
 */
import {
  buildSymbolLookupMaps,
  dangerouslyGetTokenizedAssetFromEquity,
  dangerouslyGetUnderlyingEquitySymbol,
  EMPTY_SYMBOL_LOOKUP_MAPS,
  getTokenizedAssetFromEquityFromMaps,
  getUnderlyingEquitySymbolFromMaps,
} from '@frontend/equities-core';
import { computed } from '@legendapp/state';
import { assetsLoaded$, assetsMap$ } from './assets';
import { tracked } from './createStoreObservable';

/**
 * Reading through "tracked" makes the maps follow the assets.
 */
export const symbolLookupMaps$ = computed(() => {
  const assets = tracked(assetsMap$);
  return Object.keys(assets).length > 0 ? buildSymbolLookupMaps(assets) : EMPTY_SYMBOL_LOOKUP_MAPS;
});

/** For code outside screens; nothing where the asset tracks no equity. */
export const getUnderlyingEquitySymbol = (tokenizedAsset: string): string | undefined =>
  assetsLoaded$.peek()
    ? getUnderlyingEquitySymbolFromMaps(symbolLookupMaps$.peek(), tokenizedAsset)
    : dangerouslyGetUnderlyingEquitySymbol(tokenizedAsset);

/**
 * Both peeks read the present value without subscribing, so a caller has to ask again after a
 * load.
 */
export const getTokenizedAssetFromEquity = (equitySymbol: string): string | undefined =>
  assetsLoaded$.peek()
    ? getTokenizedAssetFromEquityFromMaps(symbolLookupMaps$.peek(), equitySymbol)
    : dangerouslyGetTokenizedAssetFromEquity(equitySymbol);
