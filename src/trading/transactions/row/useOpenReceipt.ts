/*
 * Gives a row its press handler, which opens the failure screen for the SDK's failed order types
 * and the receipt for other transactions.
 */
import { getTransactionRefId, isOneOf, SIMPLE_ORDER_FAILED_TYPES } from '@frontend/portfolio-sdk';
import { useRootNavigation } from '../../../base/navigation';
import type { OpenReceipt } from './TransactionItem';

/** A scheduled order that could not run has no receipt, but a reason. */
export function useOpenReceipt(): OpenReceipt {
  const navigation = useRootNavigation();
  return (transaction) => {
    const { type, refId, raw } = transaction;
    if (isOneOf(SIMPLE_ORDER_FAILED_TYPES, type))
      return navigation.navigate('RecurringTransactionError', { transaction });
    // With `||`, an empty reference falls back to `refId` as well.
    const id = getTransactionRefId(transaction) || refId;
    navigation.navigate('TransactionReceipt', { id, refIdType: 'ref_id', initialTransaction: raw });
  };
}
