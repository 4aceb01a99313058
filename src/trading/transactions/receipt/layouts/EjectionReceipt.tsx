/*
 * Renders the whole receipt for funds that left a vault: a headline, one card, a notice that
 * explains the event, and the footer. It builds its own card and uses neither AmountsCard nor
 * FactsCard, so a row added to those does not show up here. The footer gets only the transaction,
 * which leaves the equity disclosure off.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useOwnText } from '@frontend/formatting-core';
import { TradeAssetIcon } from '../../../../markets/markets';
import type { ReceiptProps } from '../fields/useReceiptFields';
import {
  FieldRow,
  ReceiptCard,
  ReferenceRow,
  TransactionDetailsTotal,
  TransactionReceiptStatus,
} from '../rows/fieldRows';
import { TransactionReceiptScreen } from '../TransactionReceiptScreen';
import { useTranslation } from '../texts';
import { TransactionReceiptFooter } from './TransactionReceiptFooter';
import { Headline } from './TransactionReceiptHeader';
import { VaultRow } from './VaultRow';

/** Funds that we took out of a vault, without the customer asking. */
export function EjectionReceipt({ transaction, receipt }: ReceiptProps) {
  const { t } = useTranslation();
  const showOwn = useOwnText();
  // Two status fields are at work: a status of 'failed' dims the headline figure, while
  // consolidatedStatus decides about the badge.
  const { total, status, consolidatedStatus } = transaction;
  // The badge from the receipt is used when there is one and the transaction has not succeeded.
  // Otherwise the row takes the vault's own success wording. The const assertion keeps the tone as
  // the literal 'positive', where a plain string would be too wide for the badge. The size is
  // added after the spread below, so 'md' wins over a size in the badge.
  const badge =
    receipt.status && consolidatedStatus !== 'success'
      ? receipt.status.badge
      : ({ text: t('EARN.HYBRID_TRANSACTION.STATUS.SUCCESSFUL'), tone: 'positive' } as const);
  return (
    <TransactionReceiptScreen>
      <Headline
        figure={showOwn(`${total.amount} ${total.asset}`)}
        icon={<TradeAssetIcon asset={total.asset} assetClass="currency" size="xl" />}
        title={t('TRANSACTIONS.RECEIPT_V2.HYBRID_EARN_EJECTION.TITLE')}
        tone={status === 'failed' ? 'dimmed' : 'primary'}
      />
      <ReceiptCard>
        <VaultRow {...transaction} />
        <TransactionDetailsTotal total={receipt.amounts.total} transaction={transaction} />
        <TransactionReceiptStatus status={{ label: 'Status', badge: { ...badge, size: 'md' } }} />
        <FieldRow {...receipt.date} />
        <ReferenceRow {...receipt.refId} />
      </ReceiptCard>
      <Notification
        icon={InfoCircle}
        size="sm"
        text={t('TRANSACTIONS.RECEIPT_V2.HYBRID_EARN_EJECTION.NOTIFICATION_TEXT')}
        title={t('TRANSACTIONS.RECEIPT_V2.HYBRID_EARN_EJECTION.NOTIFICATION_TITLE')}
        tone="info"
      />
      <TransactionReceiptFooter transaction={transaction} />
    </TransactionReceiptScreen>
  );
}
