import type { QueryResultOptimized } from '@frontend/hooks';
import { useMemo } from 'react';
import { ASSETS, FundingMode } from '../../../core/constants';
import type { FundingMethodModel } from '../../../core/types';
import { getEquivalentLimits } from '../../../core/utils';
import { useAssetRate } from '../../../useAssetRate';
import { useFundingSDKContext } from '../../context';
import { useFundingSDKFeatureFlagTyped } from '../experiments/useFundingExperiment';
import { useAssetInfoMap } from '../fundingData/useAssetInfoMap';
import { useFundingApiV1MigrationGates } from '../fundingData/useFundingApiV1MigrationGates';
import { useFundingLimits } from '../fundingData/useFundingLimits';
import { useMethodConfigSources } from '../fundingData/useMethodConfigSources';
import { useFxBaseCurrency, useStablecoinFlags } from '../fxRate/useFxBaseCurrency';
import { getFundingSDKMethodList } from '../getFundingSDKMethodList';
import { useAllCMSNetworkWarnings } from '../networkStatus/useAllCMSNetworkWarnings';
import { useGetFundingConsolidatedComponentStatus } from '../networkStatus/useGetFundingConsolidatedComponentStatus';
import { useWalletPayCapabilities } from '../networkStatus/useWalletPayCapabilities';
import {
  type DataOptions,
  useAccountProfile,
  useAccountSettings,
  useIsFundingQueriesEnabled,
  useIsGateOpen,
} from '../queryGate/useIsFundingQueriesEnabled';
import {
  useQueryResultCombined,
  useQueryResultsRecombined,
} from '../queryGate/useQueryResultCombined';
import type { AssetSelection } from '../selections';
import { useFormatAmountFn } from './useFormatAmountFn';
import { useFundingMethods } from './useFundingMethods';
import { useFundingMethodsV1 } from './useFundingMethodsV1';

/** Warnings and the status page are no part of the result's queries: a flow neither waits for them nor fails with them. */
function useSDKMethodsOfRecords(
  { mode, asset, assetClass }: AssetSelection,
  methods: QueryResultOptimized<readonly FundingMethodModel[] | undefined>,
  enabled: boolean,
) {
  const { sdkConfig, sdkTranslateFn, sdkTranslateExists, sdkHooks } = useFundingSDKContext();
  const unreachableFlows = sdkHooks?.unreachableFlows;
  const gate = useIsFundingQueriesEnabled();
  const settings = useAccountSettings({ enabled }).data;
  const readProfile = useAccountProfile();
  const assetInfoMap = useAssetInfoMap({ enabled });
  const limits = useFundingLimits(mode, { asset, asset_class: assetClass }, { enabled });
  const walletPay = useWalletPayCapabilities();
  const networkWarnings = useAllCMSNetworkWarnings({ enabled }).data;
  const getStatus = useGetFundingConsolidatedComponentStatus({ enabled }).data;
  const formatAmountFn = useFormatAmountFn();
  const config = useMethodConfigSources();
  const stablecoinFlags = useStablecoinFlags();
  const withdrawalBlacklist = useFundingSDKFeatureFlagTyped('withdrawalMethodBlacklist')?.blacklist;
  const withdrawalTimes = useFundingSDKFeatureFlagTyped('withdrawalProcessingTime');
  const localizedTimes = useFundingSDKFeatureFlagTyped('withdrawalProcessingTimeLocalized');
  const heldIn = useFxBaseCurrency(asset);
  const isConverted = heldIn !== undefined && mode === FundingMode.Withdraw;
  const { data: dollarRate } = useAssetRate(
    { base: asset, quote: ASSETS.USD },
    { enabled: enabled && heldIn === ASSETS.USD },
  );

  const sdkMethods = useMemo(
    () =>
      enabled && methods.data && assetInfoMap.data
        ? getFundingSDKMethodList({
            mode,
            methodModels: methods.data,
            assetInfoMap: assetInfoMap.data,
            readSettings: settings,
            limits: isConverted && limits.data ? getEquivalentLimits(limits.data) : limits.data,
            featureFlags: {
              fundingMethodsConfig: config.ldFlagValue,
              withdrawalBlacklist,
              withdrawalProcessingTimes: {
                ...withdrawalTimes,
                ...localizedTimes?.[sdkConfig.locale],
              },
              ...stablecoinFlags,
            },
            networkWarnings,
            translateFn: sdkTranslateFn,
            translateExists: sdkTranslateExists,
            formatAmountFn,
            dollarRate,
            sdkConfig,
            ...walletPay.data,
            unreachableFlows,
            consolidatedComponentStatusGetterFn: getStatus,
            resolveMethodConfig: config.resolveMethodConfig,
            statsigEnabled: config.statsigEnabled,
          })
        : undefined,
    [
      enabled,
      mode,
      methods.data,
      assetInfoMap.data,
      settings,
      limits.data,
      isConverted,
      config,
      stablecoinFlags,
      withdrawalBlacklist,
      withdrawalTimes,
      localizedTimes,
      networkWarnings,
      sdkTranslateFn,
      sdkTranslateExists,
      formatAmountFn,
      dollarRate,
      sdkConfig,
      walletPay.data,
      unreachableFlows,
      getStatus,
    ],
  );
  const own = useQueryResultCombined(
    { methods, assetInfoMap, limits, readProfile, walletPay },
    undefined,
  );
  return useQueryResultsRecombined([gate, own], sdkMethods);
}

export function useFundingSDKMethodsV0ByParams(selection: AssetSelection, options?: DataOptions) {
  const { isV0Kill } = useFundingApiV1MigrationGates();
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
 * The methods of one asset. Cash is the last to switch over, since only the older records hold
 * linked accounts. In shadow mode the newer API is asked, and not heeded.
 */
export function useFundingSDKMethodsByParams(selection: AssetSelection, options?: DataOptions) {
  const { isV1Shadow, isV1Switchover, isV0Kill } = useFundingApiV1MigrationGates();
  const isOpen = useIsGateOpen(options);
  const assetInfo = useAssetInfoMap({ enabled: isOpen }).data?.get(selection.asset ?? '');
  const enabled = isOpen && assetInfo !== undefined;
  const isV1 = isV0Kill || (isV1Switchover && !assetInfo?.isFiat);

  const v0 = useFundingSDKMethodsV0ByParams(selection, { enabled: enabled && !isV1 });
  const v1 = useFundingSDKMethodsV1ByParams(selection, { enabled: enabled && isV1Shadow });
  return isV1 ? v1 : v0;
}
