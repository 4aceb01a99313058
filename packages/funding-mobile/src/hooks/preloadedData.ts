import {
  FundingMode,
  type FundingSDKPreloadedResult,
  useFundingSDKContext,
  useSyncRefWithListenerState,
} from '@frontend/funding-sdk';

type Preloaded = FundingSDKPreloadedResult | undefined;

const whole = (preloaded: Preloaded): never => preloaded as never;

export const useFundingSDKPreloadedData = <Selected = Preloaded>(
  select: (preloaded: Preloaded) => Selected = whole,
) => useSyncRefWithListenerState(useFundingSDKContext().sdkPreloadedDataRef, select);

export function useFundingSDKAssetsPerMode() {
  const preloaded = useFundingSDKPreloadedData();
  const { sdkAssetsMapForDeposit, sdkAssetsMapForWithdraw } = preloaded?.data ?? {};
  return {
    sdkAssetsMapPerMode: {
      [FundingMode.Deposit]: sdkAssetsMapForDeposit,
      [FundingMode.Withdraw]: sdkAssetsMapForWithdraw,
    },
    isLoading: preloaded?.isLoading.ANY ?? true,
    isFetching: preloaded?.isFetching.ANY ?? false,
  };
}
