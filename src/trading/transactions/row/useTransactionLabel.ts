/*
 * Chooses the badge beside a row's time. A deposit address that awaits verification comes before
 * everything else; otherwise the SDK decides, given the texts for the kinds and a callback that
 * translates a status when asked.
 */
import {
  type ConsolidatedTransactionStatus,
  getTransactionListItemLabel,
  isDepositAddressVerificationRequired,
  type TransactionListItem,
  type TransactionListItemLabel,
} from '@frontend/portfolio-sdk';
import { useTranslation } from './texts';

/**
 * `toUpperCase` returns a plain string, so the cast restores the literal type that makes this a
 * checked text key.
 */
export const getStatusTextKey = (status: ConsolidatedTransactionStatus) =>
  `TRANSACTIONS.LIST_ITEM_V2.LABELS.${status.toUpperCase() as Uppercase<typeof status>}` as const;

/** Apart, so that a row that is recycled does not translate them again. */
function useKindTexts() {
  const { t } = useTranslation();
  return [
    t('TRANSACTIONS.LIST_ITEM_V2.LABELS.CUSTOM'),
    t('TRANSACTIONS.LIST_ITEM_V2.LABELS.RECURRING'),
    t('TRANSACTIONS.LIST_ITEM_V2.LABELS.SMALL_BALANCES'),
  ] as const;
}

/** The badge of a transaction's row. */
export function useTransactionLabel(
  transaction: TransactionListItem,
): (TransactionListItemLabel & { emphasis?: 'high' }) | undefined {
  const { t } = useTranslation();
  const kindTexts = useKindTexts();
  if (isDepositAddressVerificationRequired(transaction)) {
    const badgeText = t('TRANSACTIONS.LIST_ITEM_V2.LABELS.ACTION_REQUIRED');
    return { badgeText, tone: 'warning', emphasis: 'high' };
  }
  // The kind texts are passed by position, so their order in `useKindTexts` has to stay custom,
  // recurring, small balances.
  return getTransactionListItemLabel(transaction, ...kindTexts, (status) =>
    t(getStatusTextKey(status)),
  );
}
