import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useMemo, useState } from 'react';
import { FundingFlowKey, FundingMode } from '../../../core/constants';
import type { FundingSDKMethod, FundingSDKPublicState } from '../../../core/types';
import { calculateFundingLimits, selectPlaidBanksInfo } from '../../../core/utils';
import { useFundingSDKContext } from '../context';
import { useFetchWithdrawalFees } from '../flowSpecificInfo/fetchers';
import { withFlowSpecificInfo } from '../flowSpecificInfo/flowSpecificInfo';
import { getQueryResultOptimizedFromAsyncValue } from '../flowSpecificInfo/useAsyncValue';
import {
  useCalculatedFees,
  useWithdrawalSpecificInfo,
} from '../flowSpecificInfo/useCalculatedFees';
import { useFundingLimits } from '../fundingData/useFundingLimits';
import { useInvalidateFundingSDK } from '../fundingData/useInvalidateFundingSDK';
import { usePlaidUSBanksFullInfo } from '../plaidUSAccount/usePlaidUSBanksFullInfo';
import { useQueryResultCombined } from '../queryGate/useQueryResultCombined';

/** A quote is reused whatever its age: so it ends with the flow, or when a new one is asked for. */
function useRenewableFeeFetcher() {
  const fetchFees = useFetchWithdrawalFees();
  const invalidate = useInvalidateFundingSDK();
  const [fetcher, setFetcher] = useState({ fetchFees, fetchWithdrawalFees: fetchFees });
  if (fetcher.fetchFees !== fetchFees) setFetcher({ fetchFees, fetchWithdrawalFees: fetchFees });

  useEffect(() => () => void invalidate('FEES', true), [invalidate]);
  const renewFees = useLatestCallback(() => {
    void invalidate('FEES', true);
    // Fees are computed again for each new fetcher.
    setFetcher({ fetchFees, fetchWithdrawalFees: (query) => fetchFees(query) });
  });
  return { fetchWithdrawalFees: fetcher.fetchWithdrawalFees, renewFees };
}

function useCalculatedLimits(
  sdkMethod: FundingSDKMethod | undefined,
  { flowSpecific }: FundingSDKPublicState,
) {
  const filter = { asset: sdkMethod?.asset, asset_class: sdkMethod?.assetClass };
  const {
    data: limits,
    isLoading,
    isSuccess,
    isError,
    error,
  } = useFundingLimits(sdkMethod?.mode, filter);
  return useMemo(() => {
    const data =
      sdkMethod &&
      limits &&
      calculateFundingLimits({ sdkMethod, limits, userInputs: { flowSpecific } });
    return { data, isLoading, isSuccess, isError, error };
  }, [sdkMethod, limits, flowSpecific, isLoading, isSuccess, isError, error]);
}

function useBanksFullInfo(sdkMethod: FundingSDKMethod | undefined) {
  const { data, isLoading, isSuccess, isError, error } = usePlaidUSBanksFullInfo(
    sdkMethod?.asset,
    selectPlaidBanksInfo(sdkMethod?.models.method),
    true,
    sdkMethod?.flowKey === FundingFlowKey.PlaidUSDeposit,
  );
  return useMemo(
    () => ({ data, isLoading, isSuccess, isError, error }),
    [data, isLoading, isSuccess, isError, error],
  );
}

/** The method with all that follows from its limits, the amount and its linked banks. */
export function useSelectedSDKMethod(
  sdkMethod: FundingSDKMethod | undefined,
  userInputs: FundingSDKPublicState,
) {
  const { sdkTranslateFn: translateFn } = useFundingSDKContext();
  const { fetchWithdrawalFees, renewFees } = useRenewableFeeFetcher();
  const calculatedLimits = useCalculatedLimits(sdkMethod, userInputs);
  const calculatedFees = useCalculatedFees({
    sdkMethod,
    calculatedLimits: calculatedLimits.data,
    userInputs,
    fetchWithdrawalFees,
    translateFn,
  });
  const withdrawal = useWithdrawalSpecificInfo(calculatedLimits.data);
  const banksFullInfoAsyncValue = useBanksFullInfo(sdkMethod);

  const selected = useMemo(
    (): FundingSDKMethod | undefined =>
      sdkMethod && {
        ...withFlowSpecificInfo(sdkMethod, { banksFullInfoAsyncValue }),
        calculatedLimits,
        calculatedFees,
        withdrawal: sdkMethod.mode === FundingMode.Withdraw ? withdrawal : undefined,
      },
    [sdkMethod, banksFullInfoAsyncValue, calculatedLimits, calculatedFees, withdrawal],
  );
  return useQueryResultCombined(
    {
      calculatedFees: {
        ...getQueryResultOptimizedFromAsyncValue(calculatedFees),
        refetch: renewFees,
      },
    },
    selected,
  );
}
