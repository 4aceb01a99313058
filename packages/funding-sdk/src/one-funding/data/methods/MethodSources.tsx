/*
 * Evaluates in one place what methods are built from and shares it through a context. Flags,
 * account settings, asset info, network status and wallet capabilities go into one memoised
 * object, which is then joined with the state of the queries that a flow has to wait for.
 * Components read the result with `useMethodSources` and must sit below `MethodSources`.
 */
import { createStrictContext } from '@frontend/hooks';
import { type ReactNode, useMemo } from 'react';
import { createFormatAmountFn } from '../../../core/utils';
import { useFundingSDKContext } from '../../context';
import { useFundingSDKFeatureFlagTyped } from '../experiments/useFundingExperiment';
import { useAssetInfoMap } from '../fundingData/useAssetInfoMap';
import { useMethodConfigSources } from '../fundingData/useMethodConfigSources';
import { useStablecoinFlags } from '../fxRate/useFxBaseCurrency';
import { useAllCMSNetworkWarnings } from '../networkStatus/useAllCMSNetworkWarnings';
import { useGetFundingConsolidatedComponentStatus } from '../networkStatus/useGetFundingConsolidatedComponentStatus';
import { useWalletPayCapabilities } from '../networkStatus/useWalletPayCapabilities';
import {
  useAccountProfile,
  useAccountSettings,
  useIsFundingQueriesEnabled,
  useIsGateOpen,
} from '../queryGate/useIsFundingQueriesEnabled';
import { useQueryResultsRecombined } from '../queryGate/useQueryResultCombined';

/**
 * What every method is made from beside its own record. Warnings and the status page are not among
 * the queries: a flow neither waits for them nor fails with them.
 */
function useMethodSourcesEvaluation() {
  const { sdkConfig, sdkTranslateFn, sdkTranslateExists, sdkHooks } = useFundingSDKContext();
  const unreachableFlows = sdkHooks?.unreachableFlows;
  const gate = useIsFundingQueriesEnabled();
  // Holds back the queries that take it below; the profile and the wallet capabilities are read
  // without it. The fuller `gate` is kept for the combined result at the end.
  const enabled = useIsGateOpen();
  // Only the data is taken, and this query isn't listed at the end, so `readSettings` can be
  // undefined in the sources.
  const readSettings = useAccountSettings({ enabled }).data;
  const readProfile = useAccountProfile();
  const assetInfoMapQuery = useAssetInfoMap({ enabled });
  const assetInfoMap = assetInfoMapQuery.data;
  const walletPay = useWalletPayCapabilities();
  // The memo below depends on this data and not on the query result around it, which also changes
  // with the query's state. While it is undefined its spread adds nothing, and the method list
  // then leaves out wallet pay deposits.
  const wallets = walletPay.data;
  const networkWarnings = useAllCMSNetworkWarnings({ enabled }).data;
  const getStatus = useGetFundingConsolidatedComponentStatus({ enabled }).data;
  const config = useMethodConfigSources();
  const stablecoinFlags = useStablecoinFlags();
  const withdrawalBlacklist = useFundingSDKFeatureFlagTyped('withdrawalMethodBlacklist')?.blacklist;
  const withdrawalTimes = useFundingSDKFeatureFlagTyped('withdrawalProcessingTime');
  const localizedTimes = useFundingSDKFeatureFlagTyped('withdrawalProcessingTimeLocalized');

  // Has a memo of its own so that a change of, say, the warnings doesn't make a new formatter. It
  // is made anew once the asset map arrives.
  const formatAmountFn = useMemo(
    () => createFormatAmountFn({ assetInfoMap, sdkConfig }),
    [assetInfoMap, sdkConfig],
  );
  // Keeps one identity until an input changes, so that readers can memoise on it; a value newly
  // used in here has to join the dependencies, or it goes stale. Localized times are spread last
  // and win one by one: general times { a: 1, b: 2 } with { b: 3 } for the locale give { a: 1, b:
  // 3 }.
  const sources = useMemo(
    () => ({
      assetInfoMap,
      readSettings,
      featureFlags: {
        fundingMethodsConfig: config.ldFlagValue,
        withdrawalBlacklist,
        withdrawalProcessingTimes: { ...withdrawalTimes, ...localizedTimes?.[sdkConfig.locale] },
        ...stablecoinFlags,
      },
      networkWarnings,
      translateFn: sdkTranslateFn,
      translateExists: sdkTranslateExists,
      formatAmountFn,
      sdkConfig,
      ...wallets,
      unreachableFlows,
      consolidatedComponentStatusGetterFn: getStatus,
      resolveMethodConfig: config.resolveMethodConfig,
      statsigEnabled: config.statsigEnabled,
    }),
    [
      assetInfoMap,
      readSettings,
      config,
      withdrawalBlacklist,
      withdrawalTimes,
      localizedTimes,
      stablecoinFlags,
      networkWarnings,
      sdkTranslateFn,
      sdkTranslateExists,
      formatAmountFn,
      sdkConfig,
      wallets,
      unreachableFlows,
      getStatus,
    ],
  );
  // The state comes from the gate and the queries named here, the data from `sources`. The profile
  // adds nothing to the sources and is listed for its state alone.
  return useQueryResultsRecombined(
    [gate, { queries: { assetInfoMap: assetInfoMapQuery, readProfile, walletPay } }],
    sources,
  );
}

const [MethodSourcesContext, useMethodSources] =
  createStrictContext<ReturnType<typeof useMethodSourcesEvaluation>>('FundingSDKProvider');

export { useMethodSources };

/**
 * `children` is made by the parent and stays the same element when the sources change, so such a
 * change renders only the readers of the context again.
 */
export const MethodSources = ({ children }: { children: ReactNode }) => (
  <MethodSourcesContext value={useMethodSourcesEvaluation()}>{children}</MethodSourcesContext>
);
