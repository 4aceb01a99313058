/*
 * Asks the backend for the details of one deposit, through a query keyed by a request id. The
 * query runs create, which runs request: that reads the selections, fetches a rate and sends both
 * under the current id. An expired rate is answered by refreshing the rates and asking once more;
 * other errors reach the caller as a failure, some of them with a refusal. Calling retry asks
 * again under the same id, while renew draws a new one and so begins a separate request.
 */
import { useLatestDefinedValue } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import {
  getFirstZwebError,
  getFxRateParamsForMethod,
  getLatamDetails,
  getLoggerArgsFromError,
  isCreditedAtRate,
} from '../../../core/utils';
import { createLatamDepositRequest } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKContext, useFundingSelectedSDKMethod } from '../../context';
import { useFetchFxRate, useInvalidateFundingSDK, useStablecoinFlags } from '../../data';

const logger = getLogger('useCreateLatamDepositRequestOnLoad');

/**
 * Errors that are not listed, and no error at all, look up as undefined and so are no refusal.
 */
const REFUSALS = new Map<unknown, 'amount' | 'details'>([
  ['Amount too small', 'amount'],
  ['Deposit limit exceeded', 'amount'],
  ['Invalid arguments', 'details'],
]);

/** One request for each opening of the screen, however often its answer is lost. */
export function useCreateLatamDepositRequestOnLoad() {
  const [requestId, setRequestId] = useState(() => randomUUID());
  const { sdkPublicStoreRef } = useFundingSDKContext();
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod());
  const fxBaseCurrencyOptions = useStablecoinFlags();
  const fetchFxRate = useFetchFxRate();
  const invalidate = useInvalidateFundingSDK();

  async function request() {
    // What screens render with can still lack the amount that led here.
    const selections = sdkPublicStoreRef.current;
    const rateParams = sdkMethod && getFxRateParamsForMethod(sdkMethod, { fxBaseCurrencyOptions });
    if (!sdkMethod || !rateParams) throw new Error('A deposit was asked for without a method');
    const { fxRate } = await fetchFxRate(rateParams);
    // Built after the rate has come, since the quote id in it must belong to the rate that the
    // answer is checked against.
    const payload = {
      asset: sdkMethod.asset,
      method: sdkMethod.name,
      amount: selections.inputAmount ?? '',
      request_id: requestId,
      payload: { ...getLatamDetails(selections), fx_quote_id: fxRate?.fx_quote_id },
    };
    const details = selectResult(
      await createLatamDepositRequest({ payload, options: requestOptions }),
    );
    // Throwing here keeps details that disagree with the rate from ever becoming the query's data.
    if (!isCreditedAtRate(details.credited, payload.amount, fxRate)) {
      throw new Error('A deposit would not bring what its rate says');
    }
    return details;
  }

  async function create() {
    try {
      return await request();
    } catch (error) {
      logger.error(...getLoggerArgsFromError(error));
      // By the backend's clock, which may be ahead of this device's.
      if (getFirstZwebError(error)?.type !== 'Rate expired') throw error;
      await invalidate('FX_RATES', true);
      // Sent under the same request id. A second expiry is not caught here and becomes the query's
      // error.
      return request();
    }
  }

  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['latamDepositRequest', requestId],
    queryFn: create,
    enabled: sdkMethod !== undefined,
    staleTime: Number.POSITIVE_INFINITY,
    // It says who the customer is, and ends with the screen.
    gcTime: 0,
  });
  return {
    requestId,
    details: data,
    hasFailed: error !== null && !isFetching,
    /** What the customer can only mend by going back. */
    refusal: REFUSALS.get(getFirstZwebError(error)?.type),
    retry: refetch,
    // A new id is a new query key, so the old details go and the query runs by itself.
    renew: () => setRequestId(randomUUID()),
  };
}
