/*
 * Turns raw method records, V0 or V1, into the SDK's own list of methods. Each by-params hook
 * settles whether its queries may run and which records it takes, then hands both to one shared
 * hook. That hook adds the limits, a dollar rate and the shared sources, and builds the list from
 * them.
 */
import type { QueryResultOptimized } from '@frontend/hooks';
import { useMemo } from 'react';
import { ASSETS, FundingMode } from '../../../core/constants';
import type { FundingMethodModel } from '../../../core/types';
import { getEquivalentLimits, getFxBaseCurrency } from '../../../core/utils';
import { useAssetRate } from '../../../useAssetRate';
import { useFundingApiV1MigrationGates } from '../fundingData/useFundingApiV1MigrationGates';
import { useFundingLimits } from '../fundingData/useFundingLimits';
import { getFundingSDKMethodList } from '../getFundingSDKMethodList';
import { type DataOptions, useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';
import { useQueryResultsRecombined } from '../queryGate/useQueryResultCombined';
import type { AssetSelection } from '../selections';
import { useMethodSources } from './MethodSources';
import { useFundingMethods } from './useFundingMethods';
import { useFundingMethodsV1 } from './useFundingMethodsV1';

type Records = QueryResultOptimized<readonly FundingMethodModel[] | undefined>;

/**
 * There is no list until both the records and the asset info are in. Limits and the rate may still
 * be missing then; the list is built again when they come.
 */
function useSDKMethodsOfRecords(
  { mode, asset, assetClass }: AssetSelection,
  methods: Records,
  enabled: boolean,
) {
  const sources = useMethodSources();
  const limits = useFundingLimits(mode, { asset, asset_class: assetClass }, { enabled });
  const heldIn = getFxBaseCurrency(asset, sources.data.featureFlags);
  // Only withdrawals of an asset with an FX base currency have their limits converted; for
  // deposits the limits go in as they came.
  const isConverted = heldIn !== undefined && mode === FundingMode.Withdraw;
  const { data: dollarRate } = useAssetRate(
    { base: asset, quote: ASSETS.USD },
    { enabled: enabled && heldIn === ASSETS.USD },
  );

  // `enabled` is tested here as well as in the queries, because a disabled query can still return
  // cached data, and a closed gate would then yield a list.
  const sdkMethods = useMemo(
    () =>
      enabled && methods.data && sources.data.assetInfoMap
        ? getFundingSDKMethodList({
            ...sources.data,
            mode,
            methodModels: methods.data,
            limits: isConverted && limits.data ? getEquivalentLimits(limits.data) : limits.data,
            dollarRate,
          })
        : undefined,
    [enabled, mode, methods.data, sources.data, limits.data, isConverted, dollarRate],
  );
  // The rate query isn't among the results passed on, so its loading or failure doesn't show in
  // the combined state.
  return useQueryResultsRecombined([sources, { queries: { methods, limits } }], sdkMethods);
}

export function useFundingSDKMethodsV0ByParams(selection: AssetSelection, options?: DataOptions) {
  const { isV0Kill } = useFundingApiV1MigrationGates();
  // With the kill gate on, the V0 records are no longer asked for and the list is undefined.
  const enabled = useIsGateOpen(options) && !isV0Kill;
  const { mode, asset, assetClass } = selection;
  const records = useFundingMethods(mode, { asset, asset_class: assetClass }, { enabled });
  return useSDKMethodsOfRecords(selection, records, enabled);
}

export function useFundingSDKMethodsV1ByParams(selection: AssetSelection, options?: DataOptions) {
  const enabled = useIsGateOpen(options);
  const { mode, asset, assetClass } = selection;
  const records = useFundingMethodsV1(mode, { asset, asset_class: assetClass }, { enabled });
  return useSDKMethodsOfRecords(selection, records, enabled);
}

/**
 * The records of one asset's methods. Cash is the last to switch over, since only the older records
 * hold linked accounts. In shadow mode the newer API is asked, and not heeded.
 */
export function useMethodRecords(
  { mode, asset, assetClass }: AssetSelection,
  enabled: boolean,
): Records {
  const { isV1Shadow, isV1Switchover, isV0Kill } = useFundingApiV1MigrationGates();
  const isFiat = useMethodSources().data.assetInfoMap?.get(asset ?? '')?.isFiat;
  // The kill gate outranks the rest: with it on, even cash reads V1. With only the switchover on,
  // a fiat asset stays on V0 and a coin takes V1. An asset without info counts as not fiat, so
  // callers should wait for the info.
  const isV1 = isV0Kill || (isV1Switchover && !isFiat);
  const filter = { asset, asset_class: assetClass };

  // Both hooks have to be called at every render, as React demands; the flags decide which of them
  // fetches.
  const v0 = useFundingMethods(mode, filter, { enabled: enabled && !isV1 });
  const v1 = useFundingMethodsV1(mode, filter, { enabled: enabled && isV1Shadow });
  return isV1 ? v1 : v0;
}

/** The methods of one asset. */
export function useFundingSDKMethodsByParams(selection: AssetSelection, options?: DataOptions) {
  // Waiting for the asset to be in the map keeps `useMethodRecords` from treating cash as a coin
  // while its `isFiat` is still unknown.
  const isKnown = useMethodSources().data.assetInfoMap?.has(selection.asset ?? '') ?? false;
  const enabled = useIsGateOpen(options) && isKnown;
  return useSDKMethodsOfRecords(selection, useMethodRecords(selection, enabled), enabled);
}
