import { assetListParam } from '@frontend/app-core';
import { type getAssetInfo, useGetAssetInfo } from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import {
  buildSymbolLookupMaps,
  dangerouslyGetTokenizedAssetFromEquity,
  dangerouslyGetUnderlyingEquitySymbol,
  EMPTY_SYMBOL_LOOKUP_MAPS,
  getTokenizedAssetFromEquityFromMaps,
  getUnderlyingEquitySymbolFromMaps,
  type SymbolLookupMaps,
} from './symbolLookups';

type AssetInfoAnswer = Awaited<ReturnType<typeof getAssetInfo>>;

const params = {
  query: assetListParam,
  options: { headers: { 'x-initiated-through': '@frontend/equities-core' } },
};

const mapsByAnswer = new WeakMap<AssetInfoAnswer, SymbolLookupMaps>();

/** Many screens select from one answer, which is long enough to be converted only once. */
function selectSymbolLookupMaps(answer: AssetInfoAnswer): SymbolLookupMaps {
  const known = mapsByAnswer.get(answer);
  if (known) return known;
  const maps = buildSymbolLookupMaps(answer.data?.result ?? []);
  mapsByAnswer.set(answer, maps);
  return maps;
}

const useSymbolLookupMaps = () =>
  useGetAssetInfo({
    params,
    options: { select: selectSymbolLookupMaps },
  });

export function useGetUnderlyingEquitySymbol(): (tokenizedAsset: string) => string | undefined {
  const { data = EMPTY_SYMBOL_LOOKUP_MAPS, isLoading } = useSymbolLookupMaps();
  return useCallback(
    (tokenizedAsset) =>
      isLoading
        ? dangerouslyGetUnderlyingEquitySymbol(tokenizedAsset)
        : getUnderlyingEquitySymbolFromMaps(data, tokenizedAsset),
    [data, isLoading],
  );
}

export function useGetTokenizedAssetFromEquity({
  allowMissing = false,
} = {}): (equitySymbol: string) => string | undefined {
  const { data = EMPTY_SYMBOL_LOOKUP_MAPS, isLoading } = useSymbolLookupMaps();
  return useCallback(
    (equitySymbol) => {
      if (!isLoading) {
        return getTokenizedAssetFromEquityFromMaps(data, equitySymbol, { allowMissing });
      }
      return allowMissing ? undefined : dangerouslyGetTokenizedAssetFromEquity(equitySymbol);
    },
    [data, isLoading, allowMissing],
  );
}
