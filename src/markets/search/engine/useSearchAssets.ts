import {
  useGetTokenizedAssetFromEquity,
  useGetUnderlyingEquitySymbol,
} from '@frontend/equities-core';
import { useStableResults } from '@frontend/hooks';
import { type AssetLike, useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import { useMemo } from 'react';
import {
  getUnifiedSymbolAliasesFromResolvers,
  useAssetNames,
  useTokenizedAssetsConfig,
} from '../../markets';
import { createSearchIndex, findMatches, type Searchable } from './searchIndex';

/** Built once for a list, so that a keystroke only searches. */
export function useSearchAssets<Element extends Searchable>(elements: readonly Element[]) {
  const isUnified = useIsUnifiedEquitiesHoldexEnabled();
  const hasAliases = useTokenizedAssetsConfig().enabled && isUnified;
  const getTokenizedAssetFromEquity = useGetTokenizedAssetFromEquity({ allowMissing: true });
  const getUnderlyingEquitySymbol = useGetUnderlyingEquitySymbol();

  return useMemo(() => {
    const resolvers = { getTokenizedAssetFromEquity, getUnderlyingEquitySymbol };
    const aliasesOf = ({ asset, asset_class }: Element) =>
      getUnifiedSymbolAliasesFromResolvers(asset, asset_class, resolvers);
    return createSearchIndex(elements, hasAliases ? aliasesOf : undefined);
  }, [elements, hasAliases, getTokenizedAssetFromEquity, getUnderlyingEquitySymbol]);
}

const NOT_SEARCHED: readonly never[] = [];
const NO_TERMS: readonly string[] = [];
const keepAll = <Asset>(assets: readonly Asset[]) => assets;

/** A pass-through term, such as "bundle", names the list itself and is not searched for. */
export function useAssetsBySearchTerm<Asset extends AssetLike>(
  given: readonly Asset[],
  searchTerm: string,
  passThroughTerms = NO_TERMS,
  passThrough: (assets: readonly Asset[]) => readonly Asset[] = keepAll,
): readonly Asset[] {
  // The index is dear: a list that is only looked at has none, and it must outlast lists that are made
  // anew with the same contents.
  const assets = useStableResults(searchTerm === '' ? NOT_SEARCHED : given);
  const names = useStableResults([...useAssetNames(assets).values()]);
  const elements = useMemo(
    () => assets.map((entry, place) => ({ asset: entry.asset, name: names[place], entry })),
    [assets, names],
  );
  const index = useSearchAssets(elements);
  const found = useMemo(() => {
    if (passThroughTerms.includes(searchTerm.toLowerCase())) return passThrough(assets);
    return findMatches(index, searchTerm).map(({ entry }) => entry);
  }, [assets, index, searchTerm, passThroughTerms, passThrough]);
  return useStableResults(searchTerm === '' ? given : found);
}
