import { FundingFlowKey, type FundingMode } from '../../core/constants';
import type { FundingAssetInfoMap, FundingMethodModel, FundingSDKMethod } from '../../core/types';
import { getFundingSDKMethod, sortFnForSDKMethods, v1Helpers } from '../../core/utils';
import { withFlowSpecificInfo } from './flowSpecificInfo/flowSpecificInfo';

type MethodSources = Parameters<typeof getFundingSDKMethod>[0];

interface ListSources
  extends Omit<MethodSources, 'mode' | 'assetInfoMap' | 'methodModel' | 'userInputs'> {
  mode: FundingMode | undefined;
  methodModels: readonly FundingMethodModel[] | undefined;
  assetInfoMap: FundingAssetInfoMap | undefined;
}

export function getFundingSDKMethodList({
  mode,
  methodModels = [],
  assetInfoMap,
  ...sources
}: ListSources): FundingSDKMethod[] | undefined {
  if (!mode) return undefined;
  const hasWallet = sources.canUseApplePay || sources.canUseGooglePay;
  return methodModels
    .flatMap((methodModel) => {
      if (!assetInfoMap?.has(v1Helpers.getMethodAsset(methodModel) ?? '')) return [];
      return (
        getFundingSDKMethod({ ...sources, mode, assetInfoMap, methodModel, userInputs: {} }) ?? []
      );
    })
    .filter(({ flowKey }) => hasWallet || flowKey !== FundingFlowKey.WalletPayDeposit)
    .map((sdkMethod) => withFlowSpecificInfo(sdkMethod))
    .sort(sortFnForSDKMethods);
}
