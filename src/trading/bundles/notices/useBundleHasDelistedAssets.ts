/*
 * Finds out whether a bundle contains an asset that can no longer be bought. The hook joins three
 * queries, the bundle's allocations, the customer's asset infos and the PTL assets, and hands
 * their results to a pure function that checks the allocations one by one. Until the answer can be
 * given it is undefined rather than false.
 */
import { queryRequestParam } from '@frontend/app-core';
import { data, findPtlAsset, type PtlAssets, useGetUserAssetInfo } from '@frontend/cts-core';
import { type ReferenceBundle, useGetReferenceBundle } from '@frontend/zweb-internal-handlers';

/**
 * 300,000 ms are five minutes; all three queries share this stale time.
 */
const FRESH_MS = 300_000;
/**
 * The element type admits undefined so that includes() accepts the status of an asset that has no
 * info; such an asset doesn't match.
 */
const GONE: readonly (string | undefined)[] = ['delisted', 'sell_only'];

/**
 * One match is enough, and no allocations give false. A currency with status "sell_only" counts at
 * once, while an equity of the same code skips that check and counts only if its PTL asset is
 * "disabled". A list that is undefined adds no match.
 */
export const hasDelistedAssets = (
  { allocations }: Pick<ReferenceBundle, 'allocations'>,
  infos: readonly { asset: string; status?: string }[] | undefined,
  ptlAssets: PtlAssets | undefined,
): boolean =>
  allocations.some(
    ({ asset: { asset, asset_class } }) =>
      // The list of coins tells no classes, and a share may have the code of one.
      (asset_class !== 'equity' &&
        GONE.includes(infos?.find((info) => info.asset === asset)?.status)) ||
      findPtlAsset(ptlAssets, asset, asset_class)?.status === 'disabled',
  );

/**
 * Without a symbol the bundle query is switched off, and the answer stays undefined for want of
 * bundle data.
 */
export function useBundleHasDelistedAssets({ symbol }: { symbol: string | undefined }) {
  const options = { staleTime: FRESH_MS };
  const ptlAssets = data.getPtlAssets.useGetPtlAssets({ options });
  const bundle = useGetReferenceBundle({
    params: { path: { symbol: symbol ?? '' }, query: queryRequestParam },
    options: { ...options, enabled: Boolean(symbol) },
  });
  const infos = useGetUserAssetInfo({ params: { query: queryRequestParam }, options });
  // One pending query holds the answer back, as a false from half of the lists could turn into
  // true a moment later.
  const isLoading = ptlAssets.isLoading || bundle.isLoading || infos.isLoading;
  // If one of the asset lists fails, the answer rests on what did load and error is set beside it.
  // The bundle's error comes first when several fail.
  return {
    isLoading,
    error: bundle.error ?? infos.error ?? ptlAssets.error,
    data: {
      hasDelistedAssets:
        isLoading || !bundle.data
          ? undefined
          : hasDelistedAssets(bundle.data, infos.data, ptlAssets.data),
    },
  };
}
