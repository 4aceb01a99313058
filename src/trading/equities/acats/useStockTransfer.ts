/*
 * Sends the transfer form to the backend and finds out afterwards whether the request arrived. The
 * form is turned into a payload under one request id, and useMoneyAction gets that id as its
 * reference, a way to submit and a way to read the status. Both ways end in the same success
 * value, as a request that can be found counts as made.
 */
import { type EquitiesAcatsState, transliterateToASCII } from '@frontend/equities-acats';
import { useMoneyAction } from '@frontend/money-action';
import {
  getStockTransfer,
  requestStockTransfer,
  type StockTransferRequest,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { isNotFound, isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';

const DONE = { status: 'succeeded', result: undefined } as const;

export const toRequest = (form: EquitiesAcatsState, request_id: string): StockTransferRequest => ({
  request_id,
  broker_name: form.brokerName,
  broker_number: form.brokerNumber,
  account_number: form.accountNumber,
  customer_full_name: transliterateToASCII(form.accountName),
  assets: form.assets?.map(({ asset, shares = '' }) => ({ symbol: asset, shares })),
});

const REASONS: Record<string, 'running' | 'details' | undefined> = {
  'Transfer in progress': 'running',
  'Invalid arguments': 'details',
};

/** Why the backend has refused the request, where the customer can do something about it. */
export const reasonOf = (error: unknown) =>
  isZwebRequestErrorWithAtLeastOneError(error)
    ? REASONS[String(error.zwebErrors[0].type)]
    : undefined;

/** One request for as long as the screen is open: the backend takes a repeat for the same. */
export function useStockTransfer() {
  const [requestId] = useState(() => randomUUID());
  return useMoneyAction<EquitiesAcatsState, undefined>({
    referenceOf: () => requestId,
    async submit(form) {
      selectResult(await requestStockTransfer({ payload: toRequest(form, requestId) }));
      return DONE;
    },
    async readStatus() {
      try {
        selectResult(await getStockTransfer({ path: { requestId } }));
        return DONE;
      } catch (error) {
        // Only a "not found" proves that no request was made. Other errors are thrown on, since
        // after a timeout, say, the transfer may well exist.
        if (!isNotFound(error)) throw error;
        return { status: 'notMade', error };
      }
    },
  });
}
