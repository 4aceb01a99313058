/*
 * Builds maps from asset name to SDK asset by grouping the available methods by asset. The V0 hook
 * groups the methods as they come, while the V1 hook first keeps only those whose asset the API
 * offers. Both add ranks, balances and auto-earn flags from the shared sources, and merge the
 * query states of all they used. The last hook runs V1 for both directions and remembers which
 * were wanted.
 */
import { useMemo, useState } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKAssetsMap, FundingSDKMethod } from '../../../core/types';
import { useFundingAssetsV1 } from '../fundingData/useFundingAssetsV1';
import {
  useFundingSDKMethodsV0ByParams,
  useFundingSDKMethodsV1ByParams,
} from '../methods/useFundingSDKMethodsByParams';
import { type DataOptions, useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';
import {
  useQueryResultCombined,
  useQueryResultsRecombined,
} from '../queryGate/useQueryResultCombined';
import { useAssetSources } from './AssetSources';
import { getFundingSDKAsset } from './getFundingSDKAsset';

interface ModeParams {
  mode?: FundingMode;
}

/** The assets that these methods move. */
function useAssetsOfMethods(
  mode: FundingMode | undefined,
  sdkMethods: FundingSDKMethod[] | undefined,
) {
  const { marketCaps, holdings, autoEarnAssets } = useAssetSources().data;
  return useMemo((): FundingSDKAssetsMap | undefined => {
    // Undefined means not known yet; an empty list of methods gives an empty map instead.
    if (!mode || !sdkMethods) return undefined;
    // The map's keys remove duplicates: two methods for BTC and one for ETH give two entries, in
    // order of first appearance.
    const infos = new Map(sdkMethods.map(({ asset, models }) => [asset, models.assetInfo]));
    // Balances keep unknown apart from none: without `holdings` the total stays undefined, and
    // once they are loaded an asset missing from them counts as '0'.
    return new Map(
      [...infos].map(([asset, assetInfo]) => [
        asset,
        getFundingSDKAsset({
          mode,
          assetInfo,
          sdkMethods: sdkMethods.filter((method) => method.asset === asset),
          isAutoEarn: mode === FundingMode.Deposit && autoEarnAssets?.has(asset),
          totalBalance: holdings && (holdings[asset]?.cash_balance ?? '0'),
          marketCapRank: marketCaps?.[asset]?.market_cap_rank,
        }),
      ]),
    );
  }, [mode, sdkMethods, autoEarnAssets, holdings, marketCaps]);
}

export function useFundingSDKAssetsMapV0ByParams({ mode }: ModeParams, options?: DataOptions) {
  const methods = useFundingSDKMethodsV0ByParams({ mode }, options);
  const assets = useAssetsOfMethods(mode, methods.data);
  return useQueryResultsRecombined([methods, useAssetSources()], assets);
}

export function useFundingSDKAssetsMapV1ByParams({ mode }: ModeParams, options?: DataOptions) {
  const offered = useFundingAssetsV1(mode, {}, { enabled: useIsGateOpen(options) });
  const fundingAssets = useQueryResultCombined({ fundingAssets: offered }, offered.data);
  const methods = useFundingSDKMethodsV1ByParams({ mode }, options);
  const sdkMethods = useMemo(() => {
    // An empty list counts as an answer only after success. Before that the result is undefined,
    // so that readers don't take loading for an offer of nothing.
    if (fundingAssets.data.length === 0 && !fundingAssets.isSuccess.ALL) return undefined;
    // Methods of an asset that isn't offered are dropped: with BTC offered, methods for BTC and
    // ETH leave only those for BTC.
    const names = new Set(fundingAssets.data.map(({ asset }) => asset));
    return methods.data?.filter(({ asset }) => names.has(asset));
  }, [methods.data, fundingAssets.data, fundingAssets.isSuccess.ALL]);
  const assets = useAssetsOfMethods(mode, sdkMethods);
  return useQueryResultsRecombined([fundingAssets, methods, useAssetSources()], assets);
}

/** A direction that was wanted once stays loaded, and one that never was is never asked for. */
export function useFundingSDKAssetsMapPerModeV1ByParams(
  { mode }: ModeParams,
  { enabled = true }: DataOptions = {},
) {
  // The initial mode is remembered even while disabled, but its queries still wait for `enabled`.
  const [wanted, setWanted] = useState(mode ? [mode] : []);
  // Setting state while rendering makes React render again at once, and the `includes` test stops
  // that from looping. Going from deposit to withdraw gives both entries, so the deposit queries
  // stay enabled.
  if (enabled && mode && !wanted.includes(mode)) setWanted([...wanted, mode]);

  const { Deposit, Withdraw } = FundingMode;
  // Both directions call the hook on every render, as the rules of hooks demand; an unwanted one
  // is merely disabled.
  const deposit = useFundingSDKAssetsMapV1ByParams(
    { mode: Deposit },
    { enabled: enabled && wanted.includes(Deposit) },
  );
  const withdraw = useFundingSDKAssetsMapV1ByParams(
    { mode: Withdraw },
    { enabled: enabled && wanted.includes(Withdraw) },
  );
  const maps = useMemo(
    () => ({ deposit: deposit.data, withdraw: withdraw.data }),
    [deposit.data, withdraw.data],
  );
  // Both name their queries alike, and the later counts: that has to be the direction in use.
  return useQueryResultsRecombined(
    mode === Deposit ? [withdraw, deposit] : [deposit, withdraw],
    maps,
  );
}
