/*
 * Builds the map from each asset to its record for one direction, starting from the methods of
 * that direction. Both generations of the API share the step that groups methods by asset and adds
 * balances, ranks and auto earn; the newer one first drops methods whose asset isn't among the
 * offered ones. For the newer API both directions are held side by side, so that switching back
 * finds the first still loaded. The last hook picks the generation by the migration gates. At each
 * stage the query states are combined again, so a caller sees the state of all the queries its map
 * rests on.
 */
import { useAutoEarnStrategies } from '@frontend/earn-sdk';
import { usePortfolioDetailMap } from '@frontend/portfolio-sdk';
import { useMemo, useState } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKAssetsMap, FundingSDKMethod } from '../../../core/types';
import { useAutoEarnAssetsOptimized } from '../fundingData/useAutoEarnAssetsOptimized';
import { useFundingApiV1MigrationGates } from '../fundingData/useFundingApiV1MigrationGates';
import { useFundingAssetsV1 } from '../fundingData/useFundingAssetsV1';
import { useGetMarketCapMapWithLocalStorage } from '../fundingData/useGetMarketCapMapWithLocalStorage';
import {
  useFundingSDKMethodsV0ByParams,
  useFundingSDKMethodsV1ByParams,
} from '../methods/useFundingSDKMethodsByParams';
import { type DataOptions, useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';
import {
  useQueryResultCombined,
  useQueryResultsRecombined,
} from '../queryGate/useQueryResultCombined';
import { getFundingSDKAsset } from './getFundingSDKAsset';

interface ModeParams {
  mode?: FundingMode;
}

/** The assets that these methods move. */
function useAssetsOfMethods(
  mode: FundingMode | undefined,
  sdkMethods: FundingSDKMethod[] | undefined,
  options?: DataOptions,
) {
  // An optimised result fails without changing its identity, which the compiler would miss.
  'use no memo';
  // The gate hook stands before the && so that it runs on every render. Behind a missing mode it
  // would be skipped, and the order of hooks would change.
  const enabled = useIsGateOpen(options) && Boolean(mode);
  const getMarketCap = useGetMarketCapMapWithLocalStorage({ enabled });
  const portfolioDetail = usePortfolioDetailMap({ enabled });
  // Auto earn matters to deposits only, so a withdrawal leaves both of its queries switched off.
  const isDeposit = enabled && mode === FundingMode.Deposit;
  const autoEarnAssets = useAutoEarnAssetsOptimized({ enabled: isDeposit });
  const autoEarnStrategies = useAutoEarnStrategies({ enabled: isDeposit });
  const marketCaps = getMarketCap.data;
  // While the holdings are unknown totalBalance stays undefined; once they are there, an asset
  // missing from them has the balance '0'.
  const holdings = portfolioDetail.data.portfolioDetailMap;

  const assets = useMemo((): FundingSDKAssetsMap | undefined => {
    if (!mode || !sdkMethods) return undefined;
    // One entry per asset: for methods on BTC, EUR and BTC again the map holds BTC, then EUR, with
    // the asset info of the second BTC method.
    const infos = new Map(sdkMethods.map(({ asset, models }) => [asset, models.assetInfo]));
    return new Map(
      [...infos].map(([asset, assetInfo]) => [
        asset,
        getFundingSDKAsset({
          mode,
          assetInfo,
          sdkMethods: sdkMethods.filter((method) => method.asset === asset),
          isAutoEarn: mode === FundingMode.Deposit && autoEarnAssets.has(asset),
          totalBalance: holdings && (holdings[asset]?.cash_balance ?? '0'),
          marketCapRank: marketCaps?.[asset]?.market_cap_rank,
        }),
      ]),
    );
  }, [mode, sdkMethods, autoEarnAssets, holdings, marketCaps]);
  // Ranks and strategies are waited for, and done without where they fail.
  return useQueryResultCombined(
    {
      getMarketCap: getMarketCap.isError ? undefined : getMarketCap,
      autoEarnStrategies: autoEarnStrategies.isError ? undefined : autoEarnStrategies,
      portfolioDetail,
    },
    assets,
  );
}

export function useFundingSDKAssetsMapV0ByParams({ mode }: ModeParams, options?: DataOptions) {
  const methods = useFundingSDKMethodsV0ByParams({ mode }, options);
  const assets = useAssetsOfMethods(mode, methods.data, options);
  return useQueryResultsRecombined([methods, assets], assets.data);
}

export function useFundingSDKAssetsMapV1ByParams({ mode }: ModeParams, options?: DataOptions) {
  const offered = useFundingAssetsV1(mode, {}, { enabled: useIsGateOpen(options) });
  const fundingAssets = useQueryResultCombined({ fundingAssets: offered }, offered.data);
  const methods = useFundingSDKMethodsV1ByParams({ mode }, options);
  const sdkMethods = useMemo(() => {
    // An empty list is believed only after all its queries succeeded. Until then the result is
    // undefined, or an unfinished answer would look like a direction without assets.
    if (fundingAssets.data.length === 0 && !fundingAssets.isSuccess.ALL) return undefined;
    const names = new Set(fundingAssets.data.map(({ asset }) => asset));
    // Methods that aren't loaded pass through as undefined, which keeps the asset map undefined
    // too.
    return methods.data?.filter(({ asset }) => names.has(asset));
  }, [methods.data, fundingAssets.data, fundingAssets.isSuccess.ALL]);
  const assets = useAssetsOfMethods(mode, sdkMethods, options);
  return useQueryResultsRecombined([fundingAssets, methods, assets], assets.data);
}

/** A direction that was wanted once stays loaded, and one that never was is never asked for. */
export function useFundingSDKAssetsMapPerModeV1ByParams(
  { mode }: ModeParams,
  { enabled = true }: DataOptions = {},
) {
  const [wanted, setWanted] = useState(mode ? [mode] : []);
  // Setting state while rendering makes React render again at once with the new list, and the
  // includes check ends the loop. After Deposit and then Withdraw both are wanted, so the deposit
  // queries stay on.
  if (enabled && mode && !wanted.includes(mode)) setWanted([...wanted, mode]);

  const { Deposit, Withdraw } = FundingMode;
  // Both hooks are called on every render, whatever the mode; only the enabled flag decides
  // whether one asks for anything.
  const deposit = useFundingSDKAssetsMapV1ByParams(
    { mode: Deposit },
    { enabled: enabled && wanted.includes(Deposit) },
  );
  const withdraw = useFundingSDKAssetsMapV1ByParams(
    { mode: Withdraw },
    { enabled: enabled && wanted.includes(Withdraw) },
  );
  // The keys have to equal the values of FundingMode, because useFundingSDKAssetsMapByParams reads
  // this object by mode.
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

/** From the generation of the API that is in charge. In shadow mode the newer is asked, and not heeded. */
export function useFundingSDKAssetsMapByParams(
  { mode }: ModeParams,
  { enabled = true }: DataOptions = {},
) {
  const { isV1Shadow, isV1Switchover } = useFundingApiV1MigrationGates();
  const v0 = useFundingSDKAssetsMapV0ByParams({ mode }, { enabled });
  // These queries hang on isV1Shadow alone, so a switchover relies on that gate being open as
  // well.
  const v1 = useFundingSDKAssetsMapPerModeV1ByParams({ mode }, { enabled: enabled && isV1Shadow });
  // Only the generation in charge goes into the combination, so loading or failure of the other
  // doesn't show in the result.
  return useQueryResultsRecombined(
    [isV1Switchover ? v1 : v0],
    isV1Switchover ? mode && v1.data[mode] : v0.data,
  );
}
