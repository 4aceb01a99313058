import {
  FLOW_KEY_TO_FUNDING_MODE,
  type FundingFlowKey,
  getFlowKey,
  useAssetInfoMap,
  useFundingApiV1MigrationGates,
  useFundingMethods,
  useIsFundingQueriesEnabled,
  useQueryResultsRecombined,
} from '@frontend/funding-sdk';

type Options = Parameters<typeof useFundingMethods>[2];

/** The first method on offer, for any asset, that runs this flow. */
export function useFundingMethodByFlowKey(
  flowKey: FundingFlowKey,
  { enabled: isWanted = true, refetchOnMount }: Options = {},
) {
  const gate = useIsFundingQueriesEnabled();
  const { isV0Kill } = useFundingApiV1MigrationGates();
  const enabled = gate.data === true && isWanted && !isV0Kill;
  const mode = FLOW_KEY_TO_FUNDING_MODE[flowKey];
  const methods = useFundingMethods(mode, {}, { enabled, refetchOnMount });
  const assetInfo = useAssetInfoMap({ enabled });

  const found = methods.data?.find((methodModel) => {
    const info = methodModel.asset ? assetInfo.data?.get(methodModel.asset) : undefined;
    return info && getFlowKey({ mode, isFiat: info.isFiat, methodModel }) === flowKey;
  });
  return useQueryResultsRecombined([gate, { queries: { methods, assetInfo } }], found);
}
