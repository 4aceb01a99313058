import { assetListParam, queryRequestParam } from '@frontend/app-core';
import type { AssetInfo, Pair, PtlAsset } from '@frontend/zweb-internal-handlers';
import type { QueryClient } from '@tanstack/react-query';
import { getCommonAssetName, keyByCode } from '../core';
import {
  createGetAllFuturesContractsQueryOptions,
  createGetAssetInfoQueryOptions,
  createGetPairsQueryOptions,
  createGetPtlAssetsQueryOptions,
} from '../operations';
import { createSharedQuery, useSharedQuery, useSharedQueryFailure } from './sharedQuery';

const DAY_MS = 86_400_000;
const params = {
  query: queryRequestParam,
  options: { headers: { 'x-initiated-through': '@frontend/formatting-core' } },
};
const rarelyChanges = { staleTime: DAY_MS };

const createAssetsQuery = () =>
  createGetAssetInfoQueryOptions({
    params: { ...params, query: assetListParam },
    // Kept on the device, so that amounts have their places from the first frame on.
    options: { gcTime: DAY_MS },
  });

export const apiDefinitions = {
  createPairsQuery: () => createGetPairsQueryOptions({ params, options: rarelyChanges }),
  createFCMContractsQuery: () =>
    createGetAllFuturesContractsQueryOptions({ params, options: rarelyChanges }),
};

const keyBy = <Item>(items: readonly Item[], keyOf: (item: Item) => string) =>
  Object.fromEntries(items.map((item) => [keyOf(item), item]));

export interface FCMContract {
  symbol: string;
}

export type FCMContractsMap = Record<string, FCMContract>;
export type PairsMap = Record<string, Record<string, Pair>>;

function groupPairs(pairs: readonly Pair[]): PairsMap {
  const groups: PairsMap = {};
  for (const pair of pairs) {
    groups[pair.base_asset] = { ...groups[pair.base_asset], [pair.quote_asset]: pair };
  }
  return groups;
}

const assetsByName = createSharedQuery(createAssetsQuery, (assets) =>
  keyByCode(assets, ({ asset }) => getCommonAssetName(asset)),
);
const ptlAssetsByName = createSharedQuery(
  () => createGetPtlAssetsQueryOptions({ params }),
  (assets) => keyByCode(assets, ({ name }) => getCommonAssetName(name)),
);
const spotPairs = createSharedQuery(apiDefinitions.createPairsQuery, groupPairs);
const fcmContracts = createSharedQuery(apiDefinitions.createFCMContractsQuery, (contracts) =>
  keyBy(contracts, ({ symbol }) => symbol),
);

const NONE = {};

/** Asset information by common name; nothing under any name until it has loaded. */
export const useAssets = (): { assets: Record<string, AssetInfo> } => ({
  assets: useSharedQuery(assetsByName) ?? NONE,
});

export const usePtlAssets = (): { assets: Record<string, PtlAsset> } => ({
  assets: useSharedQuery(ptlAssetsByName) ?? NONE,
});

export function usePairs(kind: 'fcm'): FCMContractsMap | undefined;
export function usePairs(kind?: 'spot'): PairsMap | undefined;
export function usePairs(kind: 'fcm' | 'spot' = 'spot') {
  return useSharedQuery<FCMContractsMap | PairsMap>(kind === 'fcm' ? fcmContracts : spotPairs);
}

/** Whether the markets or the assets' names could not be loaded. They are tried again unasked. */
export function useMarketListsFailure() {
  const lists = [useSharedQueryFailure(spotPairs), useSharedQueryFailure(assetsByName)];
  const failing = lists.filter(({ isFailing }) => isFailing);
  return {
    isFailing: failing.length > 0,
    retry: () => {
      for (const { refetch } of failing) refetch();
    },
  };
}

/** Fetches what the formatters read before the first screen asks for it. */
export function preloadFormattingData(
  queryClient: QueryClient,
  { preloadAssets = false }: { preloadAssets?: boolean } = {},
): void {
  void queryClient.prefetchQuery(apiDefinitions.createPairsQuery());
  if (preloadAssets) void queryClient.prefetchQuery(createAssetsQuery());
}
