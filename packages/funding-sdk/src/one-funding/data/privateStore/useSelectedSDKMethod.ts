/*
 * Enriches the selected method with everything that depends on the customer's inputs. Data runs
 * one way: linked banks give a balance, which caps the limits; the limits feed the fees; and the
 * fees are converted for methods with an exchange rate. Each step returns a memoised value, so
 * that the final method object changes only when one of its parts does. The result carries the
 * rate and fee queries, and refetching the fees drops the current quote.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useMemo, useState } from 'react';
import { FundingFlowKey, FundingMode } from '../../../core/constants';
import type {
  AsyncValue,
  FundingSDKMethod,
  FundingSDKPublicState,
  PlaidBankFullInfo,
  TranslateFn,
} from '../../../core/types';
import {
  calculateFundingLimits,
  capByBankBalance,
  convertFees,
  getPlaidEUCustomConfig,
  isFxSDKMethod,
  selectPlaidBanksInfo,
} from '../../../core/utils';
import { useFundingSDKContext } from '../../context';
import { useFetchDepositFees, useFetchWithdrawalFees } from '../flowSpecificInfo/fetchers';
import { withFlowSpecificInfo } from '../flowSpecificInfo/flowSpecificInfo';
import { getQueryResultOptimizedFromAsyncValue } from '../flowSpecificInfo/useAsyncValue';
import {
  useCalculatedFees,
  useWithdrawalSpecificInfo,
} from '../flowSpecificInfo/useCalculatedFees';
import { useAssetInfoMap } from '../fundingData/useAssetInfoMap';
import { useInvalidateFundingSDK } from '../fundingData/useInvalidateFundingSDK';
import { useFxRateOfMethod } from '../fxRate/useFxRate';
import { usePlaidUSBanksFullInfo } from '../plaidUSAccount/usePlaidUSBanksFullInfo';
import { useQueryResultCombined } from '../queryGate/useQueryResultCombined';
import { useLimitsOfMethod } from './useLimitsOfMethod';

/** A quote is reused whatever its age: so it ends with the flow, or when a new one is asked for. */
function useRenewableFeeFetcher() {
  const fetchFees = useFetchWithdrawalFees();
  const invalidate = useInvalidateFundingSDK();
  // Keeps the source `fetchFees` beside the function handed out, so that a render can tell a
  // changed source from a renewal, which replaces only the second.
  const [fetcher, setFetcher] = useState({ fetchFees, fetchWithdrawalFees: fetchFees });
  // Setting state while rendering makes React render again at once, before the outdated fetcher
  // reaches the screen. The comparison is what ends the loop.
  if (fetcher.fetchFees !== fetchFees) setFetcher({ fetchFees, fetchWithdrawalFees: fetchFees });

  useEffect(() => () => void invalidate('FEES', true), [invalidate]);
  const renewFees = useLatestCallback(() => {
    // Comes before the new fetcher is set, because that starts a computation which could otherwise
    // pick up the old quote.
    void invalidate('FEES', true);
    // Fees are computed again for each new fetcher.
    setFetcher({ fetchFees, fetchWithdrawalFees: (query) => fetchFees(query) });
  });
  return { fetchWithdrawalFees: fetcher.fetchWithdrawalFees, renewFees };
}

function useCalculatedLimits(
  sdkMethod: FundingSDKMethod | undefined,
  { flowSpecific }: FundingSDKPublicState,
  banks: AsyncValue<PlaidBankFullInfo[]>,
) {
  // Without a chosen `accountId` the first account of the chosen bank counts. Without a matching
  // bank the balance is undefined.
  const chosen = flowSpecific?.PlaidUSDeposit;
  const bankBalance = banks.data
    ?.find(({ item_id }) => item_id === chosen?.itemId)
    ?.accounts.find(
      ({ account_id }) => !chosen?.accountId || account_id === chosen.accountId,
    )?.balance;
  const { data: limits, isLoading, isSuccess, isError, error } = useLimitsOfMethod(sdkMethod);
  return useMemo(() => {
    // Limits are calculated from the inputs first and capped afterwards. Other flows pass
    // undefined for the balance, so a bank choice left over in `flowSpecific` can't cap them.
    const data =
      sdkMethod &&
      limits &&
      capByBankBalance(
        calculateFundingLimits({ sdkMethod, limits, userInputs: { flowSpecific } }),
        sdkMethod.flowKey === FundingFlowKey.PlaidUSDeposit ? bankBalance : undefined,
      );
    return { data, isLoading, isSuccess, isError, error };
  }, [sdkMethod, limits, flowSpecific, bankBalance, isLoading, isSuccess, isError, error]);
}

/** In the currency that the method's money is held in. */
function useCalculatedFeesFx(
  sdkMethod: FundingSDKMethod | undefined,
  calculatedFees: FundingSDKMethod['calculatedFees'],
): FundingSDKMethod['calculatedFeesFx'] {
  const { data: rate, isLoading, isError, error } = useFxRateOfMethod(sdkMethod);
  // Fees are rounded for the currency that the rate is based on, not for the method's asset.
  const decimals = useAssetInfoMap().data?.get(rate?.fx_base ?? '')?.fundingDecimals;
  const mode = sdkMethod?.mode;
  const isFx = isFxSDKMethod(sdkMethod);
  return useMemo(() => {
    // Undefined means that there is nothing to convert. An object with undefined `data` means that
    // the rate, the decimals or the fees are still lacking. Decimals are compared with undefined
    // because 0 is a valid count.
    if (!isFx || !calculatedFees) return undefined;
    const { data: fees } = calculatedFees;
    return {
      data:
        fees && mode && rate && decimals !== undefined
          ? convertFees(fees, { mode, rate, decimals })
          : undefined,
      isLoading: calculatedFees.isLoading || isLoading,
      isError: calculatedFees.isError || isError,
      error: calculatedFees.error ?? error,
    };
  }, [isFx, calculatedFees, mode, rate, decimals, isLoading, isError, error]);
}

function useBanksFullInfo(sdkMethod: FundingSDKMethod | undefined) {
  const { data, isLoading, isSuccess, isError, error } = usePlaidUSBanksFullInfo(
    sdkMethod?.asset,
    selectPlaidBanksInfo(sdkMethod?.models.method),
    true,
    sdkMethod?.flowKey === FundingFlowKey.PlaidUSDeposit,
  );
  // Rebuilt from five fields so that its identity follows their values; the memo of the selected
  // method depends on it.
  return useMemo(
    () => ({ data, isLoading, isSuccess, isError, error }),
    [data, isLoading, isSuccess, isError, error],
  );
}

/** A payment's scheme, which is chosen after its method, decides how long it takes. */
function withTimeOfScheme(
  sdkMethod: FundingSDKMethod,
  userInputs: Pick<FundingSDKPublicState, 'flowSpecific'>,
  t: TranslateFn,
): FundingSDKMethod {
  const { flowKey, models, texts } = sdkMethod;
  // Without a processing time for the scheme the same object is returned, with the text it already
  // had.
  const time = getPlaidEUCustomConfig({ flowKey, methodModel: models.method, userInputs });
  return time?.processingTime
    ? { ...sdkMethod, texts: { ...texts, processingTime: t(time.processingTime) } }
    : sdkMethod;
}

/** The method with all that follows from its limits, the amount and its linked banks. */
export function useSelectedSDKMethod(
  sdkMethod: FundingSDKMethod | undefined,
  userInputs: FundingSDKPublicState,
) {
  const { sdkTranslateFn: translateFn } = useFundingSDKContext();
  const { flowSpecific } = userInputs;
  const { fetchWithdrawalFees, renewFees } = useRenewableFeeFetcher();
  const banksFullInfoAsyncValue = useBanksFullInfo(sdkMethod);
  const calculatedLimits = useCalculatedLimits(sdkMethod, userInputs, banksFullInfoAsyncValue);
  const calculatedFees = useCalculatedFees({
    sdkMethod,
    calculatedLimits: calculatedLimits.data,
    userInputs,
    fetchWithdrawalFees,
    fetchDepositFees: useFetchDepositFees(),
    translateFn,
  });
  const calculatedFeesFx = useCalculatedFeesFx(sdkMethod, calculatedFees);
  const fxRate = useFxRateOfMethod(sdkMethod);
  const withdrawal = useWithdrawalSpecificInfo(calculatedLimits.data);

  // The calculated fields come after the spread, so they replace any of the same name that the
  // method brought along.
  const selected = useMemo(
    (): FundingSDKMethod | undefined =>
      sdkMethod && {
        ...withFlowSpecificInfo(withTimeOfScheme(sdkMethod, { flowSpecific }, translateFn), {
          banksFullInfoAsyncValue,
        }),
        calculatedLimits,
        calculatedFees,
        calculatedFeesFx,
        withdrawal: sdkMethod.mode === FundingMode.Withdraw ? withdrawal : undefined,
      },
    [
      sdkMethod,
      flowSpecific,
      translateFn,
      banksFullInfoAsyncValue,
      calculatedLimits,
      calculatedFees,
      calculatedFeesFx,
      withdrawal,
    ],
  );
  // The fees are an async value and not a query, so they are put in the shape of one, with
  // `renewFees` as their `refetch`.
  return useQueryResultCombined(
    {
      fxRate,
      calculatedFees: {
        ...getQueryResultOptimizedFromAsyncValue(calculatedFees),
        refetch: renewFees,
      },
    },
    selected,
  );
}
