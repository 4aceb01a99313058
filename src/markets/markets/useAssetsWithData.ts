/*
 * Turns references, each a code with its class, into full asset entries. The hook works out from
 * the classes which lists to request, then resolves each reference against whatever has arrived,
 * and merges the state of the requests into one set of flags. What can't be resolved yet, or at
 * all, is handed back separately. The hook for a single asset wraps the one for many.
 */
import { queryRequestParam } from '@frontend/app-core';
import { data, findPtlAsset } from '@frontend/cts-core';
import { keepFailure } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type AssetEntry,
  normalizeAssetInfoData,
  normalizeBundleData,
  normalizeEquityData,
  normalizePtlAssetData,
  normalizeTokenizedEquityData,
  underlyingAsset,
} from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import {
  type Equity,
  type PtlAsset,
  type ReferenceBundle,
  useGetReferenceBundles,
} from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useEquityDetails } from './equities/equitiesQueries';
import { type AssetInfoMap, useGetAssetInfoMap } from './useGetAssetInfoMap';

const { useGetPtlAssets } = data.getPtlAssets;

/**
 * Each list may be absent, either because no reference needs it or because it has not arrived.
 * Resolving then gives undefined rather than failing.
 */
interface Sources {
  infos?: AssetInfoMap;
  areInfosMissing?: boolean;
  equities?: readonly Equity[];
  ptlAssets?: Readonly<Record<string, PtlAsset>>;
  bundles?: readonly ReferenceBundle[];
}

function resolveAsset(
  { asset, asset_class }: AssetReference,
  { infos, areInfosMissing, equities, ptlAssets, bundles }: Sources,
): AssetEntry | undefined {
  // Shares are listed under the symbol of the underlying asset, which a tokenized asset's own code
  // need not equal.
  const ticker = underlyingAsset({ asset, asset_class });
  const equity = equities?.find(({ symbol }) => symbol === ticker);
  switch (asset_class) {
    case 'currency':
    case 'forex': {
      if (areInfosMissing) {
        const ptlAsset = findPtlAsset(ptlAssets, asset, asset_class);
        return ptlAsset && normalizePtlAssetData(ptlAsset);
      }
      const entry = infos?.[asset] && normalizeAssetInfoData(infos[asset]);
      // The class has to match too, so a code listed under another class stays unresolved instead
      // of giving the wrong kind of asset.
      return entry?.asset_class === asset_class ? entry : undefined;
    }
    case 'equity':
      return equity && normalizeEquityData(equity);
    case 'tokenized_asset': {
      if (equity) return normalizeTokenizedEquityData(asset, equity);
      // A new tokenized asset trades before the equity details list it.
      const ptlAsset = findPtlAsset(ptlAssets, asset, asset_class);
      // Sets the class of the reference over whatever the conversion gave, so that the entry stays
      // a tokenized asset.
      return ptlAsset && { ...normalizePtlAssetData(ptlAsset), asset_class };
    }
    case 'bundle': {
      const bundle = bundles?.find((candidate) => candidate.asset === asset);
      return bundle && normalizeBundleData(bundle);
    }
    default:
      return undefined;
  }
}

/**
 * Only the lists that the references need are asked for, and only they count for the flags. While the
 * list of coins can't be loaded, those that can be traded stand there by their codes.
 */
export function useAssetsWithData(
  references: readonly AssetReference[],
  { enabled = true }: { enabled?: boolean } = {},
) {
  // While disabled, the hooks below still run in the same order, but with nothing to ask for.
  const wanted = enabled ? references : [];
  const codesOf = (...classes: string[]) =>
    wanted.filter(({ asset_class }) => classes.includes(asset_class)).map(underlyingAsset);
  const needs = (...classes: string[]) => ({ enabled: codesOf(...classes).length > 0 });
  const isAuthenticated = useSelector(isAuthenticatedSelector);

  const infos = useGetAssetInfoMap(needs('currency', 'forex'));
  // Decides two things: whether currencies make the list of tradable assets necessary, and whether
  // `resolveAsset` reads them from there.
  const areInfosMissing = keepFailure(infos).isError;
  const equities = useEquityDetails(codesOf('equity', 'tokenized_asset'));
  // Needs a signed-in user. Tokenized assets always call for it, currencies only while the list of
  // coins is missing.
  const ptlAssets = useGetPtlAssets({
    options: {
      enabled:
        isAuthenticated &&
        needs('tokenized_asset', ...(areInfosMissing ? ['currency'] : [])).enabled,
    },
  });
  const bundles = useGetReferenceBundles({
    params: { query: queryRequestParam },
    options: needs('bundle'),
  });

  // A disabled query without data never reports success, so counting it would keep `isSuccess`
  // false for good.
  const queries = [infos, equities, ptlAssets, bundles].filter(({ isEnabled }) => isEnabled);
  const sources = {
    infos: infos.data,
    areInfosMissing,
    equities: equities.data,
    ptlAssets: ptlAssets.data,
    bundles: bundles.data,
  };
  // The answer for the former references stands in while that for these is on its way.
  const isLoading = queries.some((query) => query.isLoading || query.isPlaceholderData);
  // Keeps a place for each reference, found or not, because `errorAssets` matches the two lists by
  // index.
  const entries = wanted.map((reference) => resolveAsset(reference, sources));
  return {
    assets: entries.filter((entry) => entry !== undefined),
    /** Holds also those whose list is still loading. */
    errorAssets: wanted.filter((_reference, index) => !entries[index]),
    isLoading,
    isFetching: queries.some(({ isFetching }) => isFetching),
    isError: queries.some((query) => keepFailure(query).isError),
    isSuccess: enabled && !isLoading && queries.every(({ isSuccess }) => isSuccess),
    // Joins a request that is already under way instead of cancelling it and starting over.
    refetch: () => Promise.all(queries.map(({ refetch }) => refetch({ cancelRefetch: false }))),
  };
}

/**
 * Without a reference nothing is requested, and an enabled hook then reports success with no
 * asset.
 */
export function useAssetWithData(
  reference: AssetReference | undefined,
  options?: { enabled?: boolean },
) {
  const { assets, errorAssets, ...state } = useAssetsWithData(
    reference ? [reference] : [],
    options,
  );
  // Here `error` is the unresolved reference, not an exception, and it is also set during loading.
  // Check `isLoading` before showing it as a failure.
  return { ...state, asset: assets[0], error: errorAssets[0] };
}
