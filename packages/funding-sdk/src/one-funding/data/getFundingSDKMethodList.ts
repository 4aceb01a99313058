/*
 * Turns the backend's method records into the sorted list of methods to offer. Each record yields
 * its methods or none; what remains after the wallet and flow filters gets its flow's details and
 * is sorted. Without a mode the result is undefined, which is not the same as an empty list.
 */
import { FundingFlowKey, type FundingMode } from '../../core/constants';
import type { FundingAssetInfoMap, FundingMethodModel, FundingSDKMethod } from '../../core/types';
import {
  getFundingSDKMethod,
  selectPlaidBanksInfo,
  sortFnForSDKMethods,
  v1Helpers,
} from '../../core/utils';
import { withFlowSpecificInfo } from './flowSpecificInfo/flowSpecificInfo';

type MethodSources = Parameters<typeof getFundingSDKMethod>[0];

/**
 * Mode, records and asset map are optional here, since the queries behind them may not have
 * answered yet.
 */
interface ListSources
  extends Omit<MethodSources, 'mode' | 'assetInfoMap' | 'methodModel' | 'userInputs'> {
  mode: FundingMode | undefined;
  methodModels: readonly FundingMethodModel[] | undefined;
  assetInfoMap: FundingAssetInfoMap | undefined;
  unreachableFlows?: readonly FundingFlowKey[];
}

/**
 * A method whose flow can't be reached stays in the list if this holds for it.
 */
const hasLinkedBank = ({ models }: FundingSDKMethod) =>
  Boolean(selectPlaidBanksInfo(models.method)?.length);

export function getFundingSDKMethodList({
  mode,
  methodModels = [],
  assetInfoMap,
  unreachableFlows = [],
  ...sources
}: ListSources): FundingSDKMethod[] | undefined {
  if (!mode) return undefined;
  // Either wallet is enough to keep the wallet pay deposits.
  const hasWallet = sources.canUseApplePay || sources.canUseGooglePay;
  return methodModels
    .flatMap((methodModel) => {
      // Drops records of assets that the map doesn't know; before the map has loaded, that is
      // every record.
      if (!assetInfoMap?.has(v1Helpers.getMethodAsset(methodModel) ?? '')) return [];
      return (
        getFundingSDKMethod({ ...sources, mode, assetInfoMap, methodModel, userInputs: {} }) ?? []
      );
    })
    .filter(({ flowKey }) => hasWallet || flowKey !== FundingFlowKey.WalletPayDeposit)
    .filter(
      (sdkMethod) => !unreachableFlows.includes(sdkMethod.flowKey) || hasLinkedBank(sdkMethod),
    )
    .map((sdkMethod) => withFlowSpecificInfo(sdkMethod))
    .sort(sortFnForSDKMethods);
}
