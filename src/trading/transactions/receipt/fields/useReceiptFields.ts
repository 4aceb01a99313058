/*
 * Puts together the one object that the receipt layouts read next to the raw transaction. It
 * merges the order and share rows, then adds the reference, status, date, note, total, on-chain
 * data and address verification. Labels are translated here, so most rows reach the layouts ready
 * to be spread into a row component.
 */
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import {
  type ExtendedConsolidatedTransaction,
  useReceiptAddressVerification,
  useReceiptNote,
  useReceiptRefId,
  useReceiptStatus,
} from '@frontend/portfolio-sdk';
import { getStatusTextKey } from '../../row/useTransactionLabel';
import { getBadgeText, isPendingEarnStatus } from '../earnBadges';
import { useTranslation } from '../texts';
import { useOnChainData } from './useOnChainData';
import { useOrderFields } from './useOrderFields';
import { useShareFields } from './useShareFields';

/** What a receipt says of a transaction. A member that is absent has no row. */
export function useReceiptFields(transaction: ExtendedConsolidatedTransaction) {
  const { t } = useTranslation();
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  // Hooks are called while this object is being built, so no member may move behind a condition.
  // The spreads come first, which means that a key written below them would win over one of the
  // same name.
  return {
    ...useOrderFields(transaction),
    ...useShareFields(transaction),
    refId: useReceiptRefId({
      transaction,
      isTarselUser: useIsTarsel(),
      refIdLabel: t('TRANSACTION_DETAILS.REFERENCE_ID'),
    }),
    status: useReceiptStatus({
      transaction,
      statusLabel: t('TRANSACTION_DETAILS.STATUS'),
      // Pending earn statuses borrow the wording of their badge. Other statuses go through the
      // text key helper of the transaction rows.
      getStatusText: (status) =>
        isPendingEarnStatus(status) ? getBadgeText(status, t) : t(getStatusTextKey(status)),
    }),
    date: { label: t('TRANSACTION_DETAILS.DATE'), value: formatTime(new Date(transaction.time)) },
    note: useReceiptNote({ transaction, noteLabel: t('TRANSACTION_DETAILS.NOTE') }),
    amounts: { total: transaction.total },
    onChainData: useOnChainData(transaction),
    addressVerification: useReceiptAddressVerification(transaction),
  };
}

/**
 * Derived from the hook, so a new member reaches the layouts without a second declaration.
 */
export type TransactionReceiptFields = ReturnType<typeof useReceiptFields>;

export interface ReceiptProps {
  transaction: ExtendedConsolidatedTransaction;
  receipt: TransactionReceiptFields;
}
