/*
 * Gives a press handler for transaction rows that picks the screen by transaction type.
 */
import { getTransactionRefId, isOneOf, SIMPLE_ORDER_FAILED_TYPES } from '@frontend/portfolio-sdk';
import { useOptionalRoute } from '../../navigation';
import type { OpenReceipt } from './TransactionItem';

/** A scheduled order that could not run has no receipt, but a reason. */
export function useOpenReceipt(): OpenReceipt {
  const openReceipt = useOptionalRoute('TransactionReceipt');
  const openFailure = useOptionalRoute('RecurringTransactionError');
  return (transaction) => {
    const { type, refId, raw } = transaction;
    // Returns even where the failure route is missing, so a failed order never falls through to
    // the receipt.
    if (isOneOf(SIMPLE_ORDER_FAILED_TYPES, type)) return openFailure?.({ transaction });
    // `||` rather than `??`, so that an empty id also gives way to `refId`.
    const id = getTransactionRefId(transaction) || refId;
    openReceipt?.({ id, refIdType: 'ref_id', initialTransaction: raw });
  };
}
