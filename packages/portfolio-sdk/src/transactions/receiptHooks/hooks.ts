import { useMemo } from 'react';
import type { ExtendedConsolidatedTransaction } from '../records';
import * as general from './generalFields';
import * as order from './orderFields';
import * as share from './shareFields';

/** A field is worked out again when one of its inputs changes, though the record is always new. */
function memoised<Input extends object, Field>(getField: (input: Input) => Field) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each field, as the module loads
  return function useField(input: Input): Field {
    // biome-ignore lint/correctness/useExhaustiveDependencies: the record's members are the dependencies
    return useMemo(() => getField(input), Object.values(input));
  };
}

export const useReceiptRefId = memoised(general.getReceiptRefId);
export const useReceiptStatus = memoised(general.getReceiptStatus);
export const useReceiptNote = memoised(general.getReceiptNote);
export const useReceiptOrderType = memoised(order.getReceiptOrderType);
export const useReceiptTradeOrderType = memoised(order.getReceiptTradeOrderType);
export const useReceiptPaymentMethod = memoised(order.getReceiptPaymentMethod);
export const useReceiptRate = memoised(order.getReceiptRate);
export const useReceiptHoldexCounterparty = memoised(order.getReceiptHoldexCounterparty);
export const useReceiptCanadianRegulatoryFields = memoised(
  order.getReceiptCanadianRegulatoryFields,
);
export const useReceiptDividendType = memoised(share.getReceiptDividendType);
export const useReceiptStockSplitDetails = memoised(share.getReceiptStockSplitDetails);
export const useAcatsTransferDetails = memoised(share.getAcatsTransferDetails);

export const useReceiptAddressVerification = (transaction: ExtendedConsolidatedTransaction) =>
  useMemo(() => general.getReceiptAddressVerification(transaction), [transaction]);
